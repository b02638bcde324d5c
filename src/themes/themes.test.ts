/*
 * Checks the sizes, the tables that theme packages extend, and the contrast of text. Tests of
 * sizes load fresh modules for a pretended window, because the themes measure the screen only
 * while loading. The tests of theme packages share one set of tables instead.
 */
import type { ScaledSize } from 'react-native';

const phone = { width: 390, height: 844, scale: 3, fontScale: 1 };
const tablet = { width: 820, height: 1180, scale: 2, fontScale: 1 };

/** Loads the themes as on a device whose window has this size at start-up. */
function start(window: ScaledSize) {
  // The order counts: metrics.ts reads the window while it loads, so the modules must be forgotten
  // and the window pretended before anything is required.
  jest.resetModules();
  const { Dimensions, PixelRatio } = require('react-native');
  // Can be called again after loading, to turn the device while the modules keep what they
  // measured at the start.
  const turnTo = (next: ScaledSize) => jest.spyOn(Dimensions, 'get').mockReturnValue(next);
  turnTo(window);
  jest.spyOn(PixelRatio, 'get').mockReturnValue(window.scale);
  const scalers: typeof import('../compat/scalers') = require('../compat/scalers');
  const { fonts }: typeof import('./fonts') = require('./fonts');
  return { ...scalers, fonts, turnTo };
}

test('sizes follow the screen that the app started on', () => {
  const { wp, hp, sc, fontPixel, widthPixel, heightPixel } = start(phone);
  // Half of the width of 390 is 195, as a number or as a percentage. At a scale of 3, a third of a
  // point is one pixel, so 50 / 3 stands for 50 whole pixels.
  expect([wp(50), wp('50%'), fontPixel(16), widthPixel(100), heightPixel(20), hp(10), sc(16)]).toEqual([
    195,
    195,
    50 / 3,
    104,
    62 / 3,
    253 / 3,
    expect.closeTo(16.9143, 4),
  ]);
  // Text that holds no number gives NaN instead of an error.
  expect(wp('half')).toBeNaN();
});

test('a tablet measures by how it is held, a phone does not', () => {
  const turned = ({ width, height, ...rest }: ScaledSize) => ({ ...rest, width: height, height: width });

  const onTablet = start(tablet);
  expect([onTablet.widthPixel(100), onTablet.heightPixel(100), onTablet.fontPixel(16)]).toEqual([
    107, 115, 17,
  ]);
  // Only the window changes here, not the modules, and the results for width and height trade
  // places.
  onTablet.turnTo(turned(tablet));
  expect([onTablet.widthPixel(100), onTablet.heightPixel(100)]).toEqual([115, 107]);

  const onPhone = start(phone);
  onPhone.turnTo(turned(phone));
  // Still the value for a width of 390, although the window is now 844 wide.
  expect(onPhone.widthPixel(100)).toBe(104);
});

// The second window is wider than it is high, so its size must come from the height: 36 × 768 ×
// 0.0018 = 49.7664. Using the width of 1024 would give about 66.4.
test.each([
  [{ ...phone, width: 375, height: 812 }, 40.5],
  [{ ...tablet, width: 1024, height: 768 }, 49.7664],
])('page titles grow with the shorter side of the screen', (window, size) => {
  expect(start(window).fonts.size.pageHeaderTitle).toBeCloseTo(size, 4);
});

// The modules load once, before the first test runs, so changes to these tables carry over from
// one test to the next.
describe('a theme package', () => {
  const { applyColors, colors, getDefaultColors }: typeof import('./colors') = require('./colors');
  const {
    applyFonts,
    fonts,
    getDefaultFonts,
    isFontsInitialized,
    setFontSizes,
  }: typeof import('./fonts') = require('./fonts');
  const { applyMetrics, metrics }: typeof import('./metrics') = require('./metrics');

  test('adds to the tables that screens hold, and replaces a given key whole', () => {
    // Kept in order to put the icons back below, since the scheme replaces the whole record and
    // leaves only tiny.
    const held = metrics.icons;
    applyMetrics({ icons: { tiny: 9 } as typeof held });
    expect(metrics.icons).toEqual({ tiny: 9 });
    applyMetrics({ icons: held });

    const { bold } = fonts.type;
    // A scheme with sizes alone must leave the families untouched.
    applyFonts({ size: { ...fonts.size, h5: 20 } });
    expect(fonts.type.bold).toBe(bold);

    setFontSizes({ h5: 20 });
    expect([isFontsInitialized(), fonts.type.bold, getDefaultFonts().size.h1]).toEqual([true, bold, 38]);
    // Changes the table only. The defaults have neither this role nor the base colour cautionText.
    applyColors({ snow: 'ivory' });
    const defaults = getDefaultColors();
    expect([colors.snow, defaults.white, Object.keys(defaults)]).toEqual([
      'ivory',
      '#FFFFFF',
      expect.not.arrayContaining(['snow', 'cautionText']),
    ]);
  });

  test('that is no map, or breaks half way, is reported and leaves the rest as it was', () => {
    const warn = jest.spyOn(console, 'warn').mockReturnValue();
    const error = jest.spyOn(console, 'error').mockReturnValue();
    const { white, error: red } = colors;
    applyColors('red' as never);
    const failure = new Error('unreadable');
    // Object.assign copies keys in order and reads white first. Its getter throws, so error is
    // never reached and keeps its colour. Keys placed before white would already have been copied.
    applyColors({
      get white(): never {
        throw failure;
      },
      error: 'pink',
    });
    expect([colors.white, colors.error]).toEqual([white, red]);
    expect(warn.mock.calls.flat()).toEqual([
      '[Colors] Invalid color scheme provided, using defaults',
      '[Colors] Falling back to default colors',
    ]);
    expect(error).toHaveBeenCalledWith('[Colors] Error applying color scheme:', failure);
  });
});

test('every colour of text can be read on a page and on a card', () => {
  const { colors }: typeof import('./colors') = jest.requireActual('./colors');
  // Relative luminance as WCAG defines it, from 0 for black to 1 for white. The slices at 1, 3 and
  // 5 need a colour written as #RRGGBB; a short form or a name would not be read correctly.
  const light = (hex: string) => {
    const [red = 0, green = 0, blue = 0] = [1, 3, 5]
      .map(start => Number.parseInt(hex.slice(start, start + 2), 16) / 255)
      .map(part => (part <= 0.04045 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4));
    return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
  };
  const { labelPrimary, labelSecondary, hyperlinkPrimary, labelFieldError, formInputPlaceholderPrimary } =
    colors;
  const texts = {
    labelPrimary,
    labelSecondary,
    hyperlinkPrimary,
    labelFieldError,
    formInputPlaceholderPrimary,
  };
  // Contrast is the lighter luminance over the darker, each plus 0.05: black on white gives 1.05 /
  // 0.05 = 21. The ground is on top of the fraction, so this expects dark text on light grounds.
  // One ground below 4.5 is enough to list a colour.
  const faint = Object.entries({ ...texts, ...colors.statusType }).filter(([, color]) =>
    [colors.backgroundPrimary, colors.cardBackgroundPrimary].some(
      ground => (light(ground) + 0.05) / (light(color) + 0.05) < 4.5,
    ),
  );
  // Comparing the list itself, not its length, makes a failure name the roles that are too faint.
  expect(faint).toEqual([]);
});
