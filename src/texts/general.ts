import type { With } from './fill';
/** Texts that every screen uses. */
export interface GeneralTexts {
  ok: string;
  cancel: string;
  close: string;
  back: string;
  menu: string;
  loading: string;
  /** Shown after a few seconds. */
  stillLoading: string;
  tryAgain: string;
  serviceErrorTitle: string;
  serviceError: string;
  /** Shown instead if not even the request got through. */
  connectionError: string;
  /** Shown below it, so that support can find out what went wrong. */
  errorReference: With<'reference'>;
  /** Replaces a part of a page. */
  partMissing: string;
  noRightTitle: string;
  noRightMessage: string;
  /** For members who can't see something of their own plan. */
  noRightToOwn: string;
  forceUpdateHeader: string;
  forceUpdateMsg: string;
  forceUpdateOK: string;
  downtimeMsgHeader: string;
  downtimeMsg: string;
  softUpdateMsg: string;
  /** A minute before the app's pages close by themselves. */
  stillThere: string;
  closesSoon: string;
  stillHere: string;
  sessionExpired: string;
  sessionExpiredDesc: string;
  sessionRightsChanged: string;
  /** In another tab of the same browser. */
  signedOutElsewhere: string;
  signedOutElsewhereDesc: string;
  logout: string;
  logoutQuestion: string;
  logoutYes: string;
  /** The title and the note of a calendar event, and the messages after adding it. */
  calendarCall: string;
  calendarNumber: With<'number'>;
  calendarSaved: string;
  calendarCanceled: string;
  calenderPermissionTitle: string;
  calenderPermissionDesc: string;
  openSettings: string;
  noData: string;
  /** Asked once, after something went well. */
  appFeedbackTitle: string;
  appFeedback: string;
  no: string;
  yes: string;
  /** Below the pages for creating an account, after "©" and the year. */
  calvVaskaLegal1: With<'brand'>;
  calvVaskaLegal2: With<'brand'>;
  comingSoonTitle: string;
  comingSoonMessage: string;
  /** Shown before the member leaves a page with something that isn't sent yet or is still being sent. */
  unsentTitle: string;
  unsentMessage: string;
  keepWriting: string;
  /** After the next sign-in. */
  wordsLeft: string;
  paymentLeft: string;
  keepPaying: string;
  discard: string;
  /** Shown if no response arrived. */
  unknownTitle: string;
  unknownMessage: string;
  sendingTitle: string;
  sendingMessage: string;
  /** For a sign-out, or before another plan opens. */
  sendingEndsMessage: string;
  stay: string;
  leave: string;
  /** Shown while a file is being uploaded. */
  uploading: With<'share'>;
  /** Whether a change was made, was refused, or got no response. */
  changed: string;
  notChanged: string;
  changeNotKnown: string;
  /** Follows `changed` while the plan's lists don't have the change yet. */
  showsLater: string;
  /** Shown above older data if newer data couldn't be loaded. */
  mayBeOld: string;
  /** The same with the date of the data, or its time if it is from today. */
  oldSince: With<'date'>;
}
