import { layouts as careTeam } from '@/features/careTeam/screens';
import { layouts as findCare } from '@/features/findCare/screens';
import { layouts as providers } from '@/features/providers/screens';
import type { Layouts } from '@/module/FeatureModule';

/** Finding care, providers and the care team are one module: each of their screens can open the others. */
export const layouts = {
  redesign: { ...careTeam.redesign, ...findCare.redesign, ...providers.redesign },
  digital: careTeam.digital,
} satisfies Layouts;
