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
