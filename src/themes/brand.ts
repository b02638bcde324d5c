import HeartPulse from 'lucide-react-native/icons/heart-pulse';
import Shell from 'lucide-react-native/icons/shell';
import type { Drawing } from './drawings';
import { SpanishHeart } from './SpanishHeart';

interface Brand {
  /** How the app introduces itself to the back ends. */
  appId: 'CalveraVaska' | 'pellar';
  name: string;
  mark: Drawing;
  /** On pages in Spanish. */
  spanishMark: Drawing;
  /** The base colours that are the brand's own. */
  colors: Partial<Record<`core${1 | 3}${'Standard' | 'Light' | 'Medium' | 'Dark'}`, string>>;
}

const brands = {
  calvera: {
    appId: 'CalveraVaska',
    name: 'Calvera Vaska',
    mark: HeartPulse,
    spanishMark: SpanishHeart,
    colors: {},
  },
  pellar: {
    appId: 'pellar',
    name: 'Pellar',
    mark: Shell,
    spanishMark: Shell,
    colors: {
      core1Standard: '#4FB3A9',
      core1Light: '#E0F2EF',
      core1Medium: '#12877F',
      core1Dark: '#0B5F5A',
      core3Standard: '#0B5F5A',
      core3Light: '#D0E4E2',
      core3Medium: '#7DB3AF',
      core3Dark: '#073B38',
    },
  },
} satisfies Record<string, Brand>;

/** Everything that differs between the two apps made from this code. */
export const brand: Brand = process.env.EXPO_PUBLIC_BRAND === 'pellar' ? brands.pellar : brands.calvera;
export const isPellar = brand.appId === 'pellar';
export const otherBrand: Brand = isPellar ? brands.calvera : brands.pellar;
