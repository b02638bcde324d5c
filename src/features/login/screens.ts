import type { Layouts } from '@/module/FeatureModule';

export const layouts = {
  frog: {
    login: () => import('./LoginScreen'),
    touchTOU: () => import('./TouchTOU'),
    forgotUserIDPassword: () => import('./ForgotFlow'),
  },
} satisfies Layouts;
