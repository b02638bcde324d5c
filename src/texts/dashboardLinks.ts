/** Addresses that the home screen opens. */
export interface DashboardLinks {
  /** The partner's app for virtual care, and where to get it. */
  zeruzozAppleScheme: string;
  zeruzozAndroidScheme: string;
  zerozuzIosApp: string;
  zerozuzAndroidApp: string;
  /** For people who don't use an app. */
  zerozuzAppLink: string;
  ubypBeginAssessmentLink: string;
  ubypRegisterLink: string;
}
