/*
 * Builds the app's table of colours, in which screens look up a colour by its role. Each group
 * below gives base colours to role names, palette joins the groups, and designTable lays them over
 * the defaults, the base colours and the package colours, in that order. The table is filled while
 * this module loads and is later changed in place, so code that holds it sees what a theme package
 * applies. A value already copied out of it, such as a colour in text.ts, stays as it was.
 */
import { baseColors as base, defaultColors } from './baseColors';
import { designTable } from './designTable';
import { named as roles } from './named';
import { packageColors } from './packageColors';

/**
 * The result of roles is typed by the names it gets, so a mistyped role on colors fails to
 * compile. Later spreads win: a name listed twice takes the lower colour, without any message.
 */
const text = {
  ...roles(
    base.neutral900,
    'labelPrimary',
    'labelSeven',
    'labelSeventh',
    'labelTextPrimary',
    'cardLabelPrimary',
  ),
  ...roles(base.neutral900, 'headerLabelColor', 'pageHeaderColorPrimary', 'infoTextColor'),
  ...roles(base.neutral700, 'labelSecondary', 'labelSubtext', 'lightFont'),
  ...roles(base.white, 'labelTertiary'),
  ...roles(base.systemPositiveDark, 'labelFourth', 'labelStatusText'),
  ...roles(base.negativeText, 'labelFieldError', 'error'),
};

/**
 * Names are exact keys: hyperLinkFourth has a capital L and hyperlinkFifth has not. After a
 * rename, code that looks up the old name at run time gets undefined.
 */
const links = roles(
  base.core3Standard,
  'hyperlinkPrimary',
  'hyperlinkLabelPrimary',
  'hyperlinkLabelSecondary',
  'hyperlinkLabelTeritary',
  'hyperlinkTeritary',
  'hyperLinkFourth',
  'hyperlinkFifth',
  'hyperlinkSixth',
  'hyperlinkSeventh',
  'hyperLinkInfoColor',
  'bannerLink',
  'editButton',
);

/**
 * Pages are neutral050 and cards white. themes.test.ts wants a contrast of at least 4.5 on both
 * for the main text colours, so a darker ground here can make that test fail.
 */
const backgrounds = {
  ...roles(base.neutral050, 'backgroundPrimary', 'background', 'backgroundTertiary', 'backgroundHeader'),
  ...roles(
    base.neutral050,
    'headerPrimary',
    'backgroundSixth',
    'backgroundSeventh',
    'backgroundIndex',
    'backgroundColor',
  ),
  ...roles(base.neutral200, 'ThirdPartyBackgroundPrimary', 'backgroundImageWrapper', 'backgroundFourth'),
  ...roles(base.neutral200, 'backgroundTextInputSecondary', 'toggleNegativeBackgroudPrimary'),
  ...roles(base.white, 'cardBackgroundPrimary', 'cardBackgroundSecondary'),
  ...roles(base.white, 'cardBackgroundNine', 'cardBackgroundTen', 'cardPrimaryBackgroundColor'),
  ...roles(base.white, 'modalBackgroundPrimary', 'formInputBackgroundPrimary', 'formInputBackgroundTertiary'),
  ...roles(base.core1Light, 'cardTertiaryBackgroundColor', 'backgroundSearch', 'backgroundTitleWrapper'),
  ...roles(base.core3Standard, 'backgroundSecondary', 'backgroundFifth', 'backgroundScrollIndex'),
  ...roles(base.core3Dark, 'backgroundStatusPrimary'),
  ...roles(base.blackTransparency, 'backgroundBlur', 'transparentBlack'),
};

const lines = {
  ...roles(base.neutral300, 'borderPrimary', 'borderColor', 'Border', 'borderFifth', 'borderSixth'),
  ...roles(base.neutral300, 'borderNine', 'borderTertiary', 'tileBorder', 'modalBorderPrimary'),
  ...roles(base.neutral300, 'listSeparatorPrimary', 'listSeparatorSecondary', 'tabBarBorderSecondary'),
  ...roles(base.neutral900, 'borderSecondary', 'borderQuadiary'),
};

/**
 * Fill, border and label are separate roles that must be changed together. A positive primary
 * button has a neutral900 fill and a white label; the secondary one has a white fill with a
 * neutral900 label and border. Changing only the fill could give it the colour of its label.
 */
const buttons = {
  ...roles(base.neutral900, 'button', 'buttonPrimary', 'buttonCTAPrimary', 'buttonBackgroundPrimary'),
  ...roles(base.neutral900, 'buttonPositivePrimary', 'buttonPositiveBorderPrimary', 'cardBackgroundFifth'),
  ...roles(base.neutral900, 'buttonPositiveBorderSecondary', 'buttonPositiveBorderTeritary'),
  ...roles(base.neutral900, 'buttonPositiveLabelSecondary', 'buttonNegativeLabelSecondary'),
  ...roles(base.neutral900, 'buttonNegativeBorderSecondary', 'buttonNegativeSecondary'),
  ...roles(base.white, 'buttonPositiveLabelPrimary', 'buttonErrorLabelPrimary', 'buttonNegativePrimary'),
  ...roles(base.white, 'buttonPositiveSecondary', 'buttonPositiveTeritary', 'buttonPositiveFourth'),
  ...roles(base.white, 'buttonPositiveFifth'),
  ...roles(base.neutral400, 'buttonPositiveBorderDisabledPrimary'),
  ...roles(base.negativeText, 'buttonErrorPrimary', 'buttonNegativeBorderPrimary'),
};

/**
 * The placeholder counts as text in themes.test.ts, so it needs the same contrast as labels. The
 * borders are not measured.
 */
const forms = {
  ...roles(base.neutral900, 'formLabelPrimary', 'radioButtonLabelColorPrimary'),
  ...roles(base.neutral900, 'radioButtonSelectedLabelColorPrimary', 'radioButtonSelectedLabelColorSecondary'),
  ...roles(base.neutral600, 'formInputBorderPrimary', 'formInputBorderTeritary'),
  ...roles(base.systemNegativeDark, 'formInputErrorBorderPrimary'),
  ...roles(base.core3Standard, 'radioButtonColorPrimary', 'radioButtonSelectedColorSecondary'),
  ...roles(base.neutral700, 'formInputPlaceholderPrimary'),
  ...roles(base.neutral900, 'predictiveSearchListSubLabelPrimary'),
  ...roles(base.neutral400, 'predictiveSearchListSubLabelSecondary'),
};

const messages = {
  ...roles(base.systemNegativeLight, 'errorBackground', 'bannerNegativePrimary', 'backgroundErrorBanner'),
  ...roles(base.systemNegativeDark, 'modalErrorBorderPrimary', 'ptpCallsFailureAlertContainerBorder'),
  ...roles(base.systemNegativeDark, 'red', 'systemNegative'),
  ...roles(base.systemPositiveLight, 'bannerPositvePrimary', 'lightGreen'),
  ...roles(base.systemPositiveDark, 'Green', 'darkGreen'),
  ...roles(base.core1Light, 'bannerBackgroundPrimary', 'backgroundBannerPrimary'),
  ...roles(base.neutral100, 'bannerBackgroundSecondary'),
  ...roles(base.core3Standard, 'bannerBorderPrimary', 'bannerBorderPrimarySOS', 'modalInfoBorderPrimary'),
  systemCautionDark: base.cautionText,
};

/**
 * A transparent fill leaves only the stroke of a shape visible. A colour in its place would cover
 * what lies behind the shape.
 */
const icons = {
  ...roles(base.core3Standard, 'iconPrimary', 'iconFifth', 'iconMCPrimary', 'circleIconPrimary'),
  ...roles(base.core3Standard, 'svgFillApplogo', 'svgStrokePrimary', 'svgStrokeSeven', 'svgStokeEight'),
  ...roles(base.core3Standard, 'svgStrokeNine', 'svgsStrokeEight', 'svgFillPrimary', 'loadingSpinner1'),
  ...roles(base.neutral900, 'iconTertiary', 'iconTeritary', 'svgStrokeSecondary', 'svgStrokeFifth'),
  ...roles(base.neutral700, 'iconSecondary', 'iconMap', 'circleIconSecondary'),
  ...roles(
    base.white,
    'svgFillSecondary',
    'svgFillSixth',
    'svgFillEight',
    'svgFillNine',
    'indicatorBackgroundPrimary',
  ),
  ...roles(base.transparent, 'svgFillFourth', 'svgFillTertiary', 'svgsFillTertiary', 'svgFillQuadiary'),
  ...roles(base.transparent, 'svgFillFifth', 'svgFillSeven'),
  ...roles(base.systemPositiveDark, 'iconFourth', 'iconSixth', 'iconSeventh'),
  ...roles(base.systemNegativeDark, 'iconError', 'iconErrorSecondary', 'svgStrokeTertiary'),
};

const tabs = {
  ...roles(base.white, 'tabBarBackgroundColorPrimary', 'togglePositiveBackgroudPrimary'),
  ...roles(base.core3Dark, 'tabBarButtonLabelPrimary', 'tabBarButtonIconSelectedStrokePrimary'),
  ...roles(base.neutral700, 'tabBarButtonIconStrokeSecondary'),
  ...roles(base.transparent, 'tabBarButtonIconFillPrimary'),
  ...roles(base.neutral200, 'backgroundToggle'),
  ...roles(base.neutral300, 'toggleNegativeBorderPrimary', 'registrationPaginationInactiveDot'),
  ...roles(base.core3Standard, 'togglePositiveBackgroundTertiary', 'togglePositiveBorderTertiary'),
};

/** Colours by the names that older screens use. */
const shades = {
  ...roles(
    base.neutral900,
    'black',
    'black3',
    'blackRock',
    'blackRussian',
    'eggplant',
    'frogBlackColor',
    'snow2',
  ),
  ...roles(base.neutral700, 'charcoal', 'steel', 'greySuit', 'grey5', 'Grey7', 'Grey8', 'brightGrey'),
  ...roles(base.neutral500, 'grey', 'grey3', 'Grey5'),
  ...roles(base.neutral300, 'greyBorder', 'greyBorderColor', 'lightGrey', 'offGrey', 'softGrey', 'tan'),
  ...roles(base.neutral200, 'cloud'),
  ...roles(base.white, 'snow', 'plainWhite', 'Reguler'),
  ...roles(base.core3Standard, 'blue', 'denim', 'frogBlueColor', 'frogOverlayBlueColor', 'core1', 'teal1'),
  ...roles(base.core3Dark, 'darkViolet'),
  ...roles(
    base.core1Light,
    'lightBlue',
    'veryLightBlue',
    'pattensBlue',
    'paleCornflowerBlue',
    'coreLight1',
    'teal2',
  ),
  ...roles(base.systemCautionStandard, 'yellow2'),
  ...roles(base.core1Dark, 'core1dark'),
  ...roles(base.transparent, 'clear'),
};

/**
 * Keys are exact, so spellings such as partiallypaid and partiallyPaid are listed separately. A
 * status without a key gives undefined, not a default colour. These colours are also tested for
 * contrast as text.
 */
const statusType = {
  ...roles(base.systemPositiveDark, 'processed', 'closed', 'approved'),
  ...roles(base.cautionText, 'pending', 'partial', 'partiallypaid', 'partiallyPaid'),
  ...roles(base.cautionText, 'inprocess', 'inProcess', 'opened', 'open-new'),
  ...roles(base.systemNegativeDark, 'denied', 'voided', 'reversed'),
};

/**
 * A scheme replaces a group whole: one that gives findCare only a starRatingColor drops its other
 * four colours. That is why calvVaska is merged by hand at the end of this module; otherwise the
 * three colours here would push out whatever packageColors has under that name. statusType and
 * claimsStatusType start as the same object, but a scheme that replaces one leaves the other.
 */
const groups = {
  SOS: {
    ...roles(base.neutral050, 'background', 'proceduresSection'),
    ...roles(base.neutral100, 'mutedBackground', 'linksBackground', 'costSummarySectionBackground'),
    ...roles(base.core3Standard, 'primaryIcon', 'ppnAlertBorderColor'),
    buttonPositiveBorderPrimary: base.neutral900,
    cardBackgroundSecondary: base.white,
    costSummarySubText: base.neutral700,
    gradientColor1: base.core1Light,
  },
  SS: { searchKeywordColor: base.core3Standard },
  accumulatorsBarChart: {
    ...roles(base.core1Light, 'backgroundPrimary', 'checkBackground'),
    firstBar: base.core3Standard,
    secondBar: base.core3Medium,
    gridColor: base.neutral300,
  },
  ageIn: { cardBackground: base.white },
  calvVaska: { black: base.neutral900, frogBlack: base.neutral900, deepBlue: base.core1Dark },
  careLaunch: { labelSeconday: base.neutral700 },
  careTeamPatientsMessage: {
    ...roles(base.systemPositiveDark, 'acceptingPatients', 'acceptingFamily'),
    acceptingPatientsBackground: base.systemPositiveLight,
    acceptingCurrentPatients: base.cautionText,
    notAcceptingPatients: base.systemNegativeDark,
    default: base.neutral700,
  },
  dashboard: {
    carousalBackgroundPrimary: base.white,
    carousalContentPrimary: base.neutral900,
    hyperlinkPrimary: base.core3Standard,
    linksBackgroundColor: base.neutral100,
  },
  deductibles: { backgroundPrimary: base.white, borderColor: base.neutral300 },
  findCare: {
    searchViewBackgroundColor: base.neutral050,
    searchViewBackgroundColorSOS: base.core1Light,
    smartSearchTitleText: base.neutral900,
    behavoralHealthHeaderBGColor: base.neutral050,
    starRatingColor: base.systemCautionStandard,
  },
  colorStrip: [base.core3Dark, base.core1Medium, base.core1Standard, base.core3Medium],
  statusType,
  claimsStatusType: statusType,
};

/**
 * The order matters if two groups ever share a name, because the lower one wins: a role in shades
 * would replace its namesake in text.
 */
const palette = {
  ...text,
  ...links,
  ...backgrounds,
  ...lines,
  ...buttons,
  ...forms,
  ...messages,
  ...icons,
  ...tabs,
  ...shades,
  ...groups,
};

/**
 * The type promises every role at once, but until the three calls below have run the table holds
 * only defaultColors, so nothing may read it earlier. getDefaultColors returns a copy of
 * defaultColors alone, without palette roles such as snow.
 */
const {
  table,
  apply: applyColors,
  isInitialized: isColorsInitialized,
  getDefaults: getDefaultColors,
} = designTable<typeof base & typeof packageColors & typeof palette>(defaultColors, {
  invalid: '[Colors] Invalid color scheme provided, using defaults',
  failed: '[Colors] Error applying color scheme:',
  fallback: '[Colors] Falling back to default colors',
});
// Adds the base colours that the defaults lack, cautionText for one.
applyColors(base);
// Replaces base colours of the same name, and is itself overruled by the palette.
applyColors(packageColors);
// Applied last, because the packages have their own `background`, which is nearly black.
applyColors({ ...palette, calvVaska: { ...packageColors.calvVaska, ...palette.calvVaska } });

/**
 * isColorsInitialized already gives true once this module has loaded, because the calls above
 * count as schemes. It doesn't tell whether a theme package has applied its own.
 */
export { applyColors, getDefaultColors, isColorsInitialized };

/**
 * Every colour of the app by role. Most screens need only these: `backgroundPrimary` (page),
 * `cardBackgroundPrimary`, `borderPrimary`, `labelPrimary`, `labelSecondary` (quiet text), `hyperlinkPrimary`,
 * `labelFieldError`, `statusType`.
 */
export const colors = table;
