import { layouts as careTeam } from '@/features/careTeam/screens';
import { layouts as doctorMatch } from '@/features/doctorMatch/screens';
import { layouts as estimates } from '@/features/estimates/screens';
import { layouts as findCare } from '@/features/findCare/screens';
import { layouts as providers } from '@/features/providers/screens';
import type { Layouts } from '@/module/FeatureModule';
import { needsCover } from '@/module/needsCover';
import { joinTables } from '@/navigation/joinTables';

/** Finding care, providers, estimates, the care team and the doctor match are one module: each of their screens can open the others. */
const redesign = joinTables('screen', {
  careTeam: careTeam.redesign,
  findCare: findCare.redesign,
  providers: providers.redesign,
  estimates: needsCover(estimates.redesign),
  doctorMatch: needsCover(doctorMatch.redesign),
});

/** Other generations have their own screens in place of these. */
export const layouts = {
  redesign,
  /** Links of the generations between begin with the list, or with the same page as today. */
  frog: {
    ...redesign,
    ...joinTables('screen', { findCare: findCare.frog, providers: providers.older }),
  },
  navreimagined: {
    ...redesign,
    ...joinTables('screen', { findCare: findCare.navreimagined, providers: providers.older }),
  },
  /** The older platform searches in its own way, and has the same pages around that. */
  legacy: { ...redesign, ...findCare.legacy },
  digital: careTeam.digital,
} satisfies Layouts;

declare global {
  interface AppTables {
    careScreens: typeof layouts;
  }
}
