import type { Layouts } from '@/module/FeatureModule';

/** The letter box, by generation. */
export const layouts = {
  redesign: {
    messageHome: () => import('./current/MessageCenter'),
    messageDetails: () => import('./current/MessageDetails'),
    composeFlow: () => import('./current/ComposeFlow'),
    composeDetails: () => import('./current/ComposeFlow'),
    composeMessage: () => import('./current/ComposeMessage'),
    claimsDisplay: () => import('./current/ClaimsDisplay'),
    notificationAlertDetail: () => import('./current/NotificationAlertDetail'),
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
