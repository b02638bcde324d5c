import { Dimensions, PixelRatio } from 'react-native';
import { isTablet, metrics } from '@/themes/metrics';

const { screenWidth, screenHeight } = metrics;

/** The screens that the design was drawn for. */
const frame = isTablet ? { width: 768, height: 1024 } : { width: 375, height: 812 };

function toPixel(size: number) {
  const density = PixelRatio.get();
  return Math.round(size * density) / density;
}

function isTurnedTablet() {
  const { width, height } = Dimensions.get('window');
  return isTablet && width > height;
}

const acrossScreen = (size: number) => toPixel((screenWidth / frame.width) * size);
const downScreen = (size: number) => toPixel((screenHeight / frame.height) * size);

/** A part of the screen's width or height, from a percentage such as 50 or "50%". */
export const wp = (percent: number | string) =>
  toPixel((screenWidth * Number.parseFloat(`${percent}`)) / 100);
export const hp = (percent: number | string) =>
  toPixel((screenHeight * Number.parseFloat(`${percent}`)) / 100);

/** Grows half as fast as the screen's width. */
export const sc = (size: number) => size + ((screenWidth / 350) * size - size) * 0.5;

export const fontPixel = acrossScreen;
export const widthPixel = (size: number) => (isTurnedTablet() ? downScreen(size) : acrossScreen(size));
export const heightPixel = (size: number) => (isTurnedTablet() ? acrossScreen(size) : downScreen(size));
