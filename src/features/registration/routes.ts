export const signedOutRoutes = {
  registration: () => import('./RegistrationContainer'),
  registrationType: () => import('./RegistrationTypeContainer'),
  delegateRegistration: () => import('./CaregiverRegistrationContainer'),
  delegateRegistrtionWelcome: () => import('./CaregiverRegistrationContainer'),
  resetPassword: () => import('./ResetPasswordContainer'),
  forgotUserID: () => import('./ForgotUserIdContainer'),
};
