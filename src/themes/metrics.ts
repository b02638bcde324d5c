import { Dimensions, Platform } from 'react-native';

const { width, height } = Dimensions.get('window');

/** Sizes in points. The sides are those at start-up: they stay when the device is turned. */
export const metrics = {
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
  icons: { tiny: 15, small: 20, medium: 30, large: 45, xl: 50 },
  images: { small: 20, medium: 40, large: 60, logo: 200 },
  modal: {
    borderWidth: 1,
    borderTopRightRadius: 0,
    borderTopLeftRadius: 0,
    borderBottomRightRadius: 0,
    borderBottomLeftRadius: 0,
    flex: 0,
    alignSelf: 'center',
  },
  modalBackdropOpacity: 0.945,
} as const;

/** The smallest touch area, and the widest column of text that reads well. */
export const touchSize = 44;
export const textColumn = 640;

/** From this shorter side on a device shows tablet layouts. */
export const isTablet = metrics.screenWidth >= 600;
