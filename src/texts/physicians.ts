import type { With } from './fill';
/** Choosing a primary care physician. "[name]" is the one who was chosen, "[person]" a relative whose it will be. */
export interface PhysicianTexts {
  updatePCP: string;
  choosePcp: string;
  choosePcpFor: With<'person'>;
  /** In plans where only the member names a doctor. */
  pcpNotNeededFor: With<'person'>;
  searchPcp: string;
  searchPcpFor: With<'person'>;
  searchPcpText: string;
  doctororBusinessName: string;
  /** Why the older search can't begin. */
  nameTooShort: string;
  addressError: string;
  /** Offers a search to who has none. */
  addPcpLabel: string;
  addPcpText: string;
  addPcpButton: string;
  notNow: string;
  /** For members who lose care centers of their own. */
  getZerozuzWarning: string;
  continue: string;
  /** The same before they look for another doctor, and on older pages. */
  pcpModalContent: string;
  cancelButton: string;
  continueAnyway: string;
  pcpChooseDate: string;
  selectDate: string;
  dateMissing: string;
  /** Follows whom the physician takes, where that isn't everybody. */
  askOffice: string;
  pcpChooseDateTitle: With<'name'>;
  pcpChooseDateTitleFor: With<'name' | 'person'>;
  pcpChooseDateText: string;
  pcpApply: string;
  /** Where it counts from today on. */
  pcpSureTitle: With<'name'>;
  pcpSureText: string;
  /** After a change: it counts from "[date]" on, or from now on; then what happens next. */
  pcpChanged: string;
  pcpFrom: With<'name' | 'date'>;
  pcpFromFor: With<'name' | 'person' | 'date'>;
  pcpNow: With<'name'>;
  pcpNext: string;
  pcpNextFrom: With<'date'>;
  confirmationNumber: string;
  /** For the one before: the last day. */
  pcpUntil: With<'date'>;
  /** When nothing was changed, and whom to ask. */
  pcpModalErrorHeader: string;
  pcpModalErrorDesc: string;
  pcpModalErrorSubDesc: string;
  close: string;
  /** When nobody knows yet whether it was changed. */
  pcpOtherModalErrorDesc: string;
  pcpModalOtherErrorSubDesc: string;
}

/** Why a physician can't be chosen, by the back end's code. */
export type PhysicianFailureTexts = Readonly<Record<string, string>>;
