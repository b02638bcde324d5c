import { Dimensions, Platform } from 'react-native';
import { mayDial } from '@/native/device/dialler';
import { designTable } from './designTable';

const { width, height } = Dimensions.get('window');

const { table, apply: applyMetrics } = designTable({
  marginHorizontal: 10,
  marginVertical: 10,
  section: 25,
  baseMargin: 10,
  doubleBaseMargin: 20,
  smallMargin: 5,
  doubleSection: 50,
  century: 100,
  doubleCentury: 200,
  horizontalLineHeight: 1,
  screenWidth: Math.min(width, height),
  screenHeight: Math.max(width, height),
  aspectRatio: height / width,
  navBarHeight: Platform.OS === 'ios' ? 64 : 54,
  inputBorderRadius: 0,
  inputBorderBottomWidth: 1,
  inputBorderTopWidth: 0,
  inputBorderLeftWidth: 0,
  inputBorderRightWidth: 0,
  buttonBorderWidth: 1,
  buttonRadius: 0,
  modal: {
    borderWidth: 1,
    borderTopRightRadius: 0,
    borderTopLeftRadius: 0,
    borderBottomRightRadius: 0,
    borderBottomLeftRadius: 0,
    flex: 0,
    alignSelf: 'center' as const,
  },
  modalBackdropOpacity: 0.945,
  // Payments, pre-bill, notifications and the older search.
  section1: 23,
  tinyMargin: 3,
  xtratiny: 2,
  footerBaseMargin: 25,
  prebillBanner: 6,
  medium: 9,
  mediumMargin: 15,
  searchBarHeight1: 26,
  searchBarHeight: 30,
  searchBarHeight2: 33,
  textHeight1: 35,
  textHeight: 40,
  textHeight2: 50,
  payment: 70,
  payment2: 100,
  payment3: 180,
  payment4: 250,
  payment5: 300,
  payment6: 350,
  payment7: 400,
  payment8: 500,
  icons: { tiny: 12, small: 20, xm: 25, medium: 30, regular: 35, xml: 40, large: 45, xl: 60 },
  images: {
    small: 20,
    average: 25,
    average1: 28,
    xa: 30,
    medium: 40,
    xm: 50,
    xm1: 55,
    large: 60,
    xl: 65,
    xll: 70,
    xll1: 75,
    xll2: 80,
    logo: 300,
  },
});

export { applyMetrics };

/** Sizes in points. The screen's width and height are those at start-up, and don't change when the device is turned. */
export const metrics = table;

/** The smallest touch area, and the widest column of text that reads well. */
export const touchSize = 44;
export const textColumn = 640;

/** From this width on, two cards fit side by side. */
export const wideWindow = 700;

/** The maximum width of cards in columns. */
export const cardColumns = 960;

/** Devices whose shorter side is at least this long show tablet layouts. */
const tabletSide = 600;

/** A low window on a computer must not be mistaken for a phone in landscape. */
export const isTablet = metrics.screenWidth >= tabletSide || (!mayDial && width >= tabletSide);
