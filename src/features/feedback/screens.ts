import type { Layouts } from '@/module/FeatureModule';

/** Feedback from members about a provider's details or the app. */
export const layouts = {
  digital: {
    feedbackTool: () => import('./provider/ProviderFeedback'),
    genericFeedback: () => import('./problem/ProblemReport'),
    verifyScreenshot: () => import('./problem/GenericFeedback'),
    genericSuccessScreen: () => import('./GenericSuccessScreen'),
  },
} satisfies Layouts;
