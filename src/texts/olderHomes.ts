/** Texts that only the older home screens have. */
export interface OlderHomeTexts {
  morningGreeting: string;
  afternoonGreeting: string;
  eveningGreeting: string;

  /** News for everybody on the digital platform: a sentence with up to two links. Shown while the flag is "Y". */
  orvBannerFlag: 'Y' | 'N';
  orvBannerText: string;
  orvBannerSubTextOne: string;
  orvBannerLink: string;
  orvBannerSubTextTwo: string;
  orvBannerSubTextThree: string;
  orvBannerLinkTwo: string;
  orvBannerSubTextFour: string;

  manageShortcuts: string;
  pleaseAddRemoveShortcuts: string;

  taskDone: string;
  taskDismiss: string;
  moreTasks: string;
  help: string;
}
