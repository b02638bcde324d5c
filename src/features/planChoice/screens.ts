import type { Layouts } from '@/module/FeatureModule';

export const layouts = {
  frog: {
    interstitial: () => import('./PlanChoice'),
    acceptInvitation: () => import('./InvitingMemberInformation'),
  },
} satisfies Layouts;
