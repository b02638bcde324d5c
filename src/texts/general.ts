import type { With } from './fill';
/** Words that every screen uses. */
export interface GeneralTexts {
  ok: string;
  cancel: string;
  close: string;
  back: string;
  menu: string;
  loading: string;
  /** After some seconds. */
  stillLoading: string;
  tryAgain: string;
  serviceErrorTitle: string;
  serviceError: string;
  /** Instead, where not even the request came through. */
  connectionError: string;
  /** Below it, so that support finds out what went wrong. */
  errorReference: With<'reference'>;
  /** In place of one part of a page. */
  partMissing: string;
  noRightTitle: string;
  noRightMessage: string;
  /** To members about their own plan. */
  noRightToOwn: string;
  forceUpdateHeader: string;
  forceUpdateMsg: string;
  forceUpdateOK: string;
  downtimeMsgHeader: string;
  downtimeMsg: string;
  softUpdateMsg: string;
  sessionExpired: string;
  sessionExpiredDesc: string;
  sessionRightsChanged: string;
  logout: string;
  logoutQuestion: string;
  logoutYes: string;
  /** Before the calendar takes an event, and after. */
  calendarCall: string;
  calendarNumber: With<'number'>;
  calendarSaved: string;
  calendarCanceled: string;
  calenderPermissionTitle: string;
  calenderPermissionDesc: string;
  openSettings: string;
  noData: string;
  /** Asked once, after something has gone well. */
  appFeedbackTitle: string;
  appFeedback: string;
  no: string;
  yes: string;
  /** Under the pages on which an account begins, after the © and the year. */
  calvVaskaLegal1: With<'brand'>;
  calvVaskaLegal2: With<'brand'>;
  comingSoonTitle: string;
  comingSoonMessage: string;
  /** Before a page is left on which something was written, or from which something is being sent. */
  unsentTitle: string;
  unsentMessage: string;
  keepWriting: string;
  discard: string;
  /** Where no answer came. */
  unknownTitle: string;
  unknownMessage: string;
  sendingTitle: string;
  sendingMessage: string;
  stay: string;
  leave: string;
  /** While a file leaves. */
  uploading: With<'share'>;
  /** After a change that was made, refused, or that nobody answered. */
  changed: string;
  notChanged: string;
  changeNotKnown: string;
  /** Above what is on show, where a newer answer didn't come. */
  mayBeOld: string;
  /** The same, with the day or today's time from which it is. */
  oldSince: With<'date'>;
}
