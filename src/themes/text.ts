/*
 * Combines families, colours and line ends into the finished styles for texts. Everything is read
 * once, while this module loads, so a font or colour scheme applied later doesn't reach these
 * styles.
 */
import type { TextStyle } from 'react-native';
import { colors } from './colors';
import { fonts } from './fonts';
import { fontUnit, wholeUnit } from './fontUnit';
import { lineEnds } from './lineEnds';

type Family = keyof typeof fonts.type;

/**
 * Size and line height get the same unit and room, so they shrink together. In browsers, whole(24,
 * 32, 0.4) gives a size of min(1.5rem, 9.6vw).
 */
const whole = (size: number, lineHeight: number, room?: number): TextStyle => ({
  fontSize: wholeUnit(size, room),
  lineHeight: wholeUnit(lineHeight, room),
});

/**
 * The order of the spreads matters: more comes last, so that whole can replace the sizes and quiet
 * the colour.
 */
function style(family: Family, size: number, lineHeight: number, more?: TextStyle): TextStyle {
  return {
    fontFamily: fonts.type[family],
    fontSize: fontUnit(size),
    lineHeight: fontUnit(lineHeight),
    color: colors.labelPrimary,
    ...lineEnds[family],
    ...more,
  };
}

const quiet: TextStyle = { color: colors.labelSecondary };
/**
 * Digits of equal width keep amounts aligned below each other.
 */
const figures: TextStyle = { fontVariant: ['tabular-nums'] };

/** The finished text styles. Screens need no other fonts or sizes. */
export const text = {
  greeting: style('title', 32, 42, whole(32, 42)),
  title: style('title', 24, 32, whole(24, 32, 0.4)),
  heading: style('title', 18, 25, whole(18, 25, 0.42)),
  header: style('title', 16, 22, whole(16, 22, 0.4)),
  brand: style('title', 18, 25),
  body: style('base', 16, 24),
  bodyBold: style('bolder', 16, 24),
  lead: style('base', 16, 24, quiet),
  small: style('base', 13, 20),
  smallBold: style('bolder', 13, 20),
  note: style('base', 13, 20, quiet),
  overline: style('bolder', 13, 20, { ...quiet, textTransform: 'uppercase' }),
  /** For the days of a calendar, which has seven in a row. */
  day: style('base', 16, 24, whole(16, 24)),
  dayBold: style('bolder', 16, 24, whole(16, 24)),
  tab: style('base', 12, 16, quiet),
  amount: style('bolder', 20, 28, { ...figures, ...whole(20, 28, 0.48) }),
  amountLarge: style('bolder', 28, 36, { ...figures, ...whole(28, 36, 0.42) }),
};

export type TextVariant = keyof typeof text;
