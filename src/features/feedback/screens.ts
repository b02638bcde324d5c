import type { Layouts } from '@/module/FeatureModule';

/** What members tell the plan about a provider's data, or about the app. */
export const layouts = {
  digital: {
    feedbackTool: () => import('./provider/ProviderFeedback'),
    genericFeedback: () => import('./problem/ProblemReport'),
    verifyScreenshot: () => import('./problem/ProblemReport'),
    genericSuccessScreen: () => import('./GenericSuccessScreen'),
  },
} satisfies Layouts;
