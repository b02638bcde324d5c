import type { Layouts } from '@/module/FeatureModule';

export const registrationLayouts = {
  frog: {
    registration: () => import('./member/Registration'),
    delegateRegistration: () => import('./caregivers/DelegateRegistration'),
    registrationFlow: () => import('./caregivers/RegistrationFlow'),
  },
} satisfies Layouts;

export const resetPasswordLayouts = {
  frog: {
    resetPassword: () => import('./password/ResetPassword'),
    verificationMethod: () => import('./password/VerificationMethod'),
    phiCode: () => import('./password/PHICode'),
    securityQuestion: () => import('./password/SecurityQuestion'),
    createConfirmPassword: () => import('./password/CreateConfirmPassword'),
  },
} satisfies Layouts;

export const forgotUserIdLayouts = {
  frog: {
    forgotUserId: () => import('./userId/ForgotUserID'),
    userIdFound: () => import('./userId/UserIDFound'),
    userIdNotFound: () => import('./userId/UserIDNotFound'),
    delegateForgotUserId: () => import('./userId/DelegateForgotUserID'),
  },
} satisfies Layouts;
