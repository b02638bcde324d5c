import type { Layouts } from '@/module/FeatureModule';

/** The people who look after the member. */
export const layouts = {
  redesign: {
    myCareTeam: () => import('./list/MyCareTeam'),
    invitetoCareTeam: () => import('./invite/InviteToCareTeam'),
    familyFriendDetail: () => import('./share/FamilyFriendDetail'),
  },
} satisfies Layouts;
