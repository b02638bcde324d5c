import HeartPulse from 'lucide-react-native/icons/heart-pulse';
import Shell from 'lucide-react-native/icons/shell';
import type { Drawing } from './drawings';

interface Brand {
  /** How the app introduces itself to the back ends. */
  appId: 'CalveraVaska' | 'pellar';
  name: string;
  mark: Drawing;
  /** The base colours that are the brand's own. */
  colors: Partial<Record<'core1Dark' | 'core3Standard' | 'core3Dark', string>>;
}

const brands = {
  calvera: { appId: 'CalveraVaska', name: 'Calvera Vaska', mark: HeartPulse, colors: {} },
  pellar: {
    appId: 'pellar',
    name: 'Pellar',
    mark: Shell,
    colors: { core1Dark: '#0B5F5A', core3Standard: '#0B5F5A', core3Dark: '#073B38' },
  },
} satisfies Record<string, Brand>;

/** Everything that differs between the two apps made from this code. */
export const brand: Brand = process.env.EXPO_PUBLIC_BRAND === 'pellar' ? brands.pellar : brands.calvera;
export const isPellar = brand.appId === 'pellar';
