import type { DashboardLinks } from '../../src/texts/dashboardLinks';

/** Addresses are the same in every language. */
export const dashboardLinks: DashboardLinks = {
  zeruzozAppleScheme: 'zerozuz://',
  zeruzozAndroidScheme: 'zerozuz://',
  zerozuzIosApp: 'https://example.com/zerozuz/ios',
  zerozuzAndroidApp: 'https://example.com/zerozuz/android',
  ubypBeginAssessmentLink: 'https://example.com/health-survey',
  ubypRegisterLink: 'https://example.com/register',
};

/** The plan's paper forms. */
export const forms = {
  claims: {
    submitAClaimUrl: 'https://example.com/claim-form-ppo.pdf',
    submitAClaimUrlHMO: 'https://example.com/claim-form.pdf',
  },
  appeals: {
    fileAnAppealUrl: 'https://example.com/appeal-form-ppo.pdf',
    nonHMOfileAnAppealUrl: 'https://example.com/appeal-form.pdf',
  },
};
