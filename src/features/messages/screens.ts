/*
 * Maps screen names to lazy imports for two layouts, so a module loads only when its function is
 * called. `satisfies` checks the shape against Layouts and still keeps the exact screen names in
 * the type.
 */
import type { Layouts } from '@/module/FeatureModule';

/** The screens of the message centre, by generation. */
export const layouts = {
  redesign: {
    messageHome: () => import('./folders/MessageCenter'),
    messageDetails: () => import('./conversation/MessageDetails'),
    composeFlow: () => import('./writing/ComposeFlow'),
    // The same module as composeFlow, so a change to ComposeFlow affects both names.
    composeDetails: () => import('./writing/ComposeFlow'),
    composeMessage: () => import('./writing/ComposeMessage'),
    claimsDisplay: () => import('./writing/ClaimsDisplay'),
    notificationAlertDetail: () => import('./alerts/NotificationAlertDetail'),
    leavingPage: () => import('@/components/outside/LeavingPage'),
  },
  frog: {
    messageHome: () => import('./older/Messages'),
    attachments: () => import('./older/AttachmentView'),
    composeMail: () => import('./older/ComposeMail'),
    messageDetails: () => import('./older/MessageDetails'),
    leavingPage: () => import('@/components/outside/LeavingPage'),
  },
} satisfies Layouts;
