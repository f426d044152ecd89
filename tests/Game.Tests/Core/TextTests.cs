namespace Game.Tests.Core;

/// <summary>Tests how numbers and times are formatted, and what depends on the date.</summary>
public sealed class TextTests
{
    /// <summary>万 stands for 10,000, 亿 for 100 million, and 万万亿 for 10,000 times 10,000 times 100 million.</summary>
    [Theory]
    [InlineData(0, 2, "0")]
    [InlineData(1234, 2, "1234")]
    [InlineData(12_345, 2, "1.23万")]
    [InlineData(12_345, 7, "1.23万")] // never more than two decimals
    [InlineData(19_999, 1, "1.9万")] // not rounded up
    [InlineData(10_000, 2, "1万")]
    [InlineData(100_000, 2, "10万")]
    [InlineData(1_005_000, 2, "100.5万")]
    [InlineData(99_999_999, 2, "9999.99万")]
    [InlineData(123_456_789, 0, "1亿")]
    [InlineData(-12_345, 2, "-1.23万")]
    [InlineData(long.MaxValue, 2, "922.33万万亿")]
    [InlineData(long.MinValue, 2, "-922.33万万亿")]
    public void FormatBigNumber_ShortensWithUnitsOfTenThousand(long value, uint decimals, string text) =>
        Assert.Equal(text, GameUtils.FormatBigNumber(value, decimals));

    [Theory]
    [InlineData(1.5f, "1.5")]
    [InlineData(-2f, "-2")]
    [InlineData(123_456f, "12.34万")]
    public void FormatBigFloat_ShortensOnlyWholeValues(float value, string text) => Assert.Equal(text, GameUtils.FormatBigFloat(value));

    [Fact]
    public void FormattingTheSameNumberAgain_AllocatesNoNewString()
    {
        Assert.Same(GameUtils.FormatBigNumber(7_654_321), GameUtils.FormatBigNumber(7_654_321));
        Assert.Same(TimeUtil.FormatCountdown(83), TimeUtil.FormatCountdown(83));
        Assert.Same(GameUtils.FormatBigFloat(0.25f), GameUtils.FormatBigFloat(0.25f));
    }

    [Theory]
    [InlineData(0, "00:00")]
    [InlineData(3599, "59:59")]
    [InlineData(3600, "01:00:00")]
    [InlineData(90_061, "25:01:01")]
    [InlineData(360_000, "100:00:00")]
    public void Countdown_HasHoursFromOneHourOn(int seconds, string text) => Assert.Equal(text, TimeUtil.FormatCountdown(seconds));

    [Fact]
    public void LongCountdown_CanLeaveOutTheHours_AndDatesHaveDots()
    {
        Assert.Equal("01:05", TimeUtil.FormatLongCountdown(65.9m, minutesOnly: true));
        Assert.Equal("02:05", TimeUtil.FormatLongCountdown(3725, minutesOnly: true)); // 1 h 2 min 5 s
        Assert.Equal("10:00:00", TimeUtil.FormatLongCountdown(36000, minutesOnly: false));
        Assert.Equal("2023.02.28", TimeUtil.FormatDate(GameBalance.ValentineEnd));
    }

    [Fact]
    public void NewDay_BeginsAtLocalMidnight()
    {
        var realClock = WallClock.Source;
        try
        {
            // one second before midnight
            WallClock.Source = () => new DateTime(2023, 3, 1, 23, 59, 59);
            var evening = TimeUtil.NowSeconds;
            Assert.False(TimeUtil.IsNewDay(evening));
            Assert.True(TimeUtil.IsNewDay(0)); // never set
            Assert.False(TimeUtil.IsNewDay(evening + 90_000)); // a day and an hour in the future

            // midnight
            WallClock.Source = () => new DateTime(2023, 3, 2);
            Assert.True(TimeUtil.IsNewDay(evening));

            // timestamps end in January 2038
            WallClock.Source = () => new DateTime(2040, 1, 1);
            Assert.Equal(int.MaxValue, TimeUtil.NowSeconds);
        }
        finally
        {
            WallClock.Source = realClock;
        }
    }

    [Fact]
    public void BalanceFormulas_GiveTheDesignedNumbers()
    {
        // the fourth root of capacity / divisor is rounded up to a whole number, then multiplied by 100; at least 1
        Assert.Equal(100, GameBalance.DredgeAmount(divisor: 3000, capacity: 3000));
        Assert.Equal(200, GameBalance.DredgeAmount(divisor: 3000, capacity: 3001));
        Assert.Equal(200, GameBalance.DredgeAmount(divisor: 3000, capacity: 16 * 3000));
        Assert.Equal(1, GameBalance.DredgeAmount(divisor: 3000, capacity: 0));

        // three times the experience, but at least 1
        Assert.Equal(1, GameBalance.MaxLevelHireCompensation(0));
        Assert.Equal(1, GameBalance.MaxLevelHireCompensation(-5));
        Assert.Equal(3 * 7, GameBalance.MaxLevelHireCompensation(7));

        Assert.Equal(10 - 2.5f, GameBalance.LevelValue(@base: 10, step: 2.5f, level: 0)); // level 1 has the base value
        Assert.Equal(16_777_216, GameBalance.BonusAmountRound(16_777_217)); // rounded to float precision
    }
}
