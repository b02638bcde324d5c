/** What the home needs to lead elsewhere. */
export interface DashboardLinks {
  /** A tablet can't dial the number above this. */
  callFromPhone: string;
  /** The partner's app for virtual care, and where to get it. */
  zeruzozAppleScheme: string;
  zeruzozAndroidScheme: string;
  zerozuzIosApp: string;
  zerozuzAndroidApp: string;
  ubypBeginAssessmentLink: string;
  ubypRegisterLink: string;
}
