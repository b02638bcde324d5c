/*
 * Maps each template name to a function that imports its component. The import runs only when the
 * function is called, so listing a template here doesn't load it. The mapped type needs an entry
 * for every TemplateName: a new name without a component doesn't compile.
 */
import type { TemplateName } from '@/services/chat/templates';
import type { Template } from './Template';

/** The component for each template, which loads when it is first needed. */
export const templates: { readonly [Name in TemplateName]: Template<Name> } = {
  changePCP: () => import('./physicians/InitializeChangePcp'),
  pcpCard: () => import('./physicians/PCPCardHolder'),
  claims: () => import('./claims/InitializeClaims'),
  authorizations: () => import('./authorizations/InitializeAuth'),
  quick_replies_idcard: () => import('./idCard/FlipIdCard'),
  // This one asks for a period, while the statements entry below lists files to save.
  monthlyHealthStatements: () => import('./statements/InitializeMonthlyHealthStatements'),
  statements: () => import('./statements/DocsAndFormsDownloadTemplate'),
  paymentHistory: () => import('./paymentHistory/PaymentHistory'),
  buttonTable: () => import('./forms/ButtonTable'),
  paymentMethod: () => import('./forms/PaymentMethod'),
  amount: () => import('./forms/Amount'),
  emailAddress: () => import('./forms/EmailAddress'),
  guestPay: () => import('./forms/GuestPay'),
  termsAndConditions: () => import('./forms/TermsAndConditions'),
  supportSurvey: () => import('./survey/SupportSurvey'),
};
