import HeartPulse from 'lucide-react-native/icons/heart-pulse';
import Shell from 'lucide-react-native/icons/shell';
import type { Drawing } from './drawings';
import { SpanishHeart } from './SpanishHeart';

interface Brand {
  /** How the app identifies itself to the back ends. */
  appId: 'CalveraVaska' | 'pellar';
  name: string;
  mark: Drawing;
  /** On pages in Spanish. */
  spanishMark: Drawing;
}

const brands = {
  calvera: {
    appId: 'CalveraVaska',
    name: 'Calvera Vaska',
    mark: HeartPulse,
    spanishMark: SpanishHeart,
  },
  pellar: {
    appId: 'pellar',
    name: 'Pellar',
    mark: Shell,
    spanishMark: Shell,
  },
} satisfies Record<string, Brand>;

/** The differences between the two apps built from this code, apart from their colours. */
export const brand: Brand = process.env.EXPO_PUBLIC_BRAND === 'pellar' ? brands.pellar : brands.calvera;
export const isPellar = brand.appId === 'pellar';
export const otherBrand: Brand = isPellar ? brands.calvera : brands.pellar;
