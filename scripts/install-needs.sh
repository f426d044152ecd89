#!/usr/bin/env bash
# On Debian and Ubuntu, installs the missing system packages that the game needs. ./run and ./test call it.
# Arguments: further packages to install.
set -euo pipefail

needs=(libgl1 libgl1-mesa-dri libfontconfig1 libx11-6 libxrandr2 libxinerama1 libxcursor1 libxi6 fonts-noto-cjk "$@")

command -v dpkg-query >/dev/null || exit 0
missing=()
for package in "${needs[@]}"; do
    [ "$(dpkg-query -W -f='${db:Status-Status}' "$package" 2>/dev/null)" = installed ] || missing+=("$package")
done
[ ${#missing[@]} -gt 0 ] || exit 0

as_root=()
if [ "$(id -u)" != 0 ]; then
    command -v sudo >/dev/null || { echo "These packages are missing. Please install them as root: ${missing[*]}" >&2; exit 1; }
    as_root=(sudo)
fi
echo "Installing ${missing[*]} …"
"${as_root[@]}" apt-get update -qq
"${as_root[@]}" env DEBIAN_FRONTEND=noninteractive apt-get install -y -qq --no-install-recommends "${missing[@]}" >/dev/null
