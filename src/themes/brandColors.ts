const CALVERA = {
  core1Standard: '#5BB5DC',
  /** The background of notices. */
  core1Light: '#E1F3F9',
  /** The border of whatever has the focus. */
  core1Medium: '#0091CC',
  core1Dark: '#015A83',
  /** Links, icons and selected items. */
  core3Standard: '#004F8A',
  core3Light: '#D4E1EB',
  core3Medium: '#81A7C3',
  /** The selected tab. Phones also show it behind the app's icon, so `app.json` repeats it. */
  core3Dark: '#002852',
};

const PELLAR: typeof CALVERA = {
  core1Standard: '#4FB3A9',
  core1Light: '#E0F2EF',
  core1Medium: '#12877F',
  core1Dark: '#0B5F5A',
  core3Standard: '#0B5F5A',
  core3Light: '#D0E4E2',
  core3Medium: '#7DB3AF',
  core3Dark: '#073B38',
};

/** The base colours that are the brand's own, for the app and for the sandbox's pages. */
export const brandColors = process.env.EXPO_PUBLIC_BRAND === 'pellar' ? PELLAR : CALVERA;
