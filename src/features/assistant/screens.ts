import type { Layouts } from '@/module/FeatureModule';

export const layouts = {
  frognew: {
    chatBot: () => import('./current/ChatBot'),
  },
} satisfies Layouts;
