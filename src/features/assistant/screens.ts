import type { Layouts } from '@/module/FeatureModule';

export const layouts = {
  frog: { chatBot: () => import('./older/ChatBot') },
  frognew: {
    chatBot: () => import('./current/ChatBot'),
    saveTranscript: () => import('./current/SaveTranscript'),
  },
} satisfies Layouts;
