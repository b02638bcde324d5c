/** Addresses that the home leads to. */
export interface DashboardLinks {
  /** The partner's app for virtual care, and where to get it. */
  zeruzozAppleScheme: string;
  zeruzozAndroidScheme: string;
  zerozuzIosApp: string;
  zerozuzAndroidApp: string;
  /** For who has no use for an app. */
  zerozuzAppLink: string;
  ubypBeginAssessmentLink: string;
  ubypRegisterLink: string;
}
