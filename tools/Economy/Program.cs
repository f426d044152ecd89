using Economy.Planning;

new Pricing(args[0]).Write(new Measured(args[1]));
