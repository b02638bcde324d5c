/*
 * Holds the font families, sizes and ready styles that screens look up by role, in a table that
 * theme packages can extend. A package changes all three parts through applyFonts, or a single
 * part through one of the setters, and either way the entries it doesn't name stay. The untouched
 * originals remain available through getDefaultFonts.
 */
import { designTable } from './designTable';
import { isTablet, metrics } from './metrics';

const base = 'Sarabun-Regular';
const medium = 'Sarabun-Medium';
const bold = 'Sarabun-Bold';
const italic = 'Sarabun-Italic';
const serif = 'LibreBaskerville-Bold';

/**
 * The role bold is the medium weight; the heaviest Sarabun is under bolder, which text.ts uses for
 * its bold styles.
 */
const type = {
  base,
  baseMedium: medium,
  baseSecondary: serif,
  baseTertiary: base,
  light: base,
  lightSecondary: serif,
  lightTertiary: base,
  lightOblique: base,
  bold: medium,
  boldSecondary: serif,
  boldTertiary: serif,
  bolder: bold,
  bolderSecondary: serif,
  bolderTertiary: bold,
  italic,
  baseItalic: italic,
  italicSecondary: italic,
  script: italic,
  scriptSecondary: italic,
  emphasis: italic,
  title: serif,
  titleSecondary: serif,
  titleTertiary: base,
  subHeaderText: bold,
  buttonText: bold,
  tabTitle: base,
};

/** Grows with the width that the screen had when the app started. */
const grown = (size: number, onTablet = 0.0018) => size * metrics.screenWidth * (isTablet ? onTablet : 0.003);

/**
 * The grown sizes are fixed at start-up. With a shorter side of 375 on a phone, grown(36) is 36 ×
 * 375 × 0.003 = 40.5; with 768 on a tablet it is 36 × 768 × 0.0018 = 49.7664.
 */
const size = {
  h1: 38,
  h2: 34,
  h3: 30,
  h4: 26,
  h5: 20,
  h6: 19,
  h7: 24,
  xr: 16,
  xm: 15,
  input: 18,
  regular: 17,
  medium: 14,
  small: 12,
  tiny: 8.5,
  baseMargin: 10,
  header1: 32,
  header2: 28,
  header3: 24,
  header4: 20,
  header5: 18,
  header6: 16,
  paragraph: 16,
  smallText: 13,
  buttonText: 16,
  appHeader: 18,
  formFieldLabels: 13,
  formFieldPlaceholderText: 16,
  formFieldText: 16,
  headerLineHeightMultiplier: 1.3,
  paragraphLineHeightMultiplier: 1.5,
  smallTextLineHeightMultiplier: 1.5,
  buttonLineHeightMultiplier: 1.15,
  largeWeight: '900',
  extraLargeWeight: '900',
  // Android draws this family slightly too heavy at 700.
  libreBoldAndroid: '699',
  libreBold700: '700',
  sarabunRegular400: '400',
  sarabunBold600: '600',
  sarabunBold700: '700',
  pageHeaderTitle: grown(36),
  headerTitle: grown(30),
  subHeaderTitle: grown(24),
  subHeaderTitleSecondary: grown(20),
  descriptionTextPrimary: grown(18),
  descriptionText: grown(16, 0.0019),
  ThirdPartyHeader: grown(30),
  ThirdPartyDescriptionText: grown(16, 0.0019),
} as const;

/**
 * Sizes and families are copied in here, so a package that changes size.h1 doesn't change
 * style.h1.
 */
const style = {
  h1: { fontFamily: base, fontSize: size.h1 },
  h2: { fontWeight: 'bold', fontSize: size.h2 },
  h3: { fontFamily: italic, fontSize: size.h3 },
  h4: { fontFamily: base, fontSize: size.h4 },
  h5: { fontFamily: base, fontSize: size.h5 },
  h6: { fontFamily: italic, fontSize: size.h6 },
  h8: { fontWeight: 'bold', fontSize: size.h2 },
  normal: { fontFamily: base, fontSize: size.regular },
  description: { fontFamily: base, fontSize: size.medium },
  appHeaderTitle: { fontFamily: base, fontSize: size.h5 },
} as const;

type Scheme = { type: typeof type; size: typeof size; style: typeof style };

/** Adds to the existing families, sizes and styles, instead of replacing them all. */
function mergeParts(table: Scheme, scheme: Partial<Scheme>) {
  // Object.assign skips undefined, so a scheme may leave out any part. Within a part, a given key
  // is replaced whole: a new style.h1 needs its family as well as its size.
  Object.assign(table.type, scheme.type);
  Object.assign(table.size, scheme.size);
  Object.assign(table.style, scheme.style);
}

/**
 * Shares its parts with the constants above. The table below therefore gets a copy of each part,
 * as designTable itself copies only the outer record and mergeParts would otherwise write into
 * these defaults.
 */
const DEFAULTS: Scheme = { type, size, style };

/** The fonts before any package has changed them. This record must not be changed. */
export const getDefaultFonts = () => DEFAULTS;

const {
  table,
  apply: applyFonts,
  isInitialized: isFontsInitialized,
} = designTable<Scheme>(
  { type: { ...type }, size: { ...size }, style: { ...style } },
  {
    invalid: '[Fonts] Invalid font scheme provided, using defaults',
    failed: '[Fonts] Error applying font scheme:',
    fallback: '[Fonts] Falling back to default fonts',
  },
  mergeParts,
);

/**
 * Writes straight into the table, so unlike applyFonts it doesn't make isFontsInitialized true.
 * Calling a setter without values changes nothing.
 */
const setterOf =
  <Part extends keyof Scheme>(part: Part, what: string) =>
  (values?: Partial<Scheme[Part]>) => {
    try {
      Object.assign(table[part], values);
    } catch (error) {
      console.error(`[Fonts] Error setting font ${what}:`, error);
    }
  };

export const setFontTypes = setterOf('type', 'types');
export const setFontSizes = setterOf('size', 'sizes');
export const setFontStyles = setterOf('style', 'styles');

export { applyFonts, isFontsInitialized };

/** Font families and sizes by role. Screens use the finished styles of text.ts for their own texts. */
export const fonts = table;
