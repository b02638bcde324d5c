import { layouts as careTeam } from '@/features/careTeam/screens';
import { layouts as doctorMatch } from '@/features/doctorMatch/screens';
import { layouts as estimates } from '@/features/estimates/screens';
import { layouts as findCare } from '@/features/findCare/screens';
import { layouts as providers } from '@/features/providers/screens';
import type { Layouts } from '@/module/FeatureModule';
import { needsCover } from '@/module/needsCover';
import { joinTables } from '@/navigation/joinTables';

/** These are one module, so that their screens can open each other. */
const redesign = joinTables('screen', {
  careTeam: careTeam.redesign,
  findCare: findCare.redesign,
  providers: providers.redesign,
  estimates: needsCover(estimates.redesign),
  doctorMatch: needsCover(doctorMatch.redesign),
});

/** Other generations replace some of these screens by their own. */
export const layouts = {
  redesign,
  /** Links of the generations in between start with the list, or with the current page. */
  frog: {
    ...redesign,
    ...joinTables('screen', { findCare: findCare.frog, providers: providers.older }),
  },
  navreimagined: {
    ...redesign,
    ...joinTables('screen', { findCare: findCare.navreimagined, providers: providers.older }),
  },
  /** The older platform has a search of its own, and otherwise the same pages. */
  legacy: { ...redesign, ...findCare.legacy },
  digital: careTeam.digital,
} satisfies Layouts;

declare global {
  interface AppTables {
    careScreens: typeof layouts;
  }
}
