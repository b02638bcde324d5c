import type { Layouts } from '@/module/FeatureModule';

export const layouts = {
  frognew: {
    chatBot: () => import('./current/ChatBot'),
    saveTranscript: () => import('./current/SaveTranscript'),
  },
} satisfies Layouts;
