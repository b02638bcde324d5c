import type { With } from './fill';
/**
 * Choosing a primary care physician. "[name]" is the chosen physician, and "[person]" the relative for whom they are
 * chosen.
 */
export interface PhysicianTexts {
  updatePCP: string;
  choosePcp: string;
  choosePcpFor: With<'person'>;
  /** For plans on which only the member chooses a doctor. */
  pcpNotNeededFor: With<'person'>;
  searchPcp: string;
  searchPcpFor: With<'person'>;
  searchPcpText: string;
  doctororBusinessName: string;
  /** Why the older search can't start. */
  nameTooShort: string;
  addressError: string;
  /** Suggests a search to members without a physician. */
  addPcpLabel: string;
  addPcpText: string;
  addPcpButton: string;
  notNow: string;
  /** For members whose plan has its own care centers, if they choose a doctor elsewhere. */
  getZerozuzWarning: string;
  continue: string;
  /** The same before they search for another doctor, and on older pages. */
  pcpModalContent: string;
  cancelButton: string;
  continueAnyway: string;
  pcpChooseDate: string;
  selectDate: string;
  dateMissing: string;
  /** Follows the information about which patients the physician accepts, unless it is everybody. */
  askOffice: string;
  pcpChooseDateTitle: With<'name'>;
  pcpChooseDateTitleFor: With<'name' | 'person'>;
  pcpChooseDateText: string;
  pcpApply: string;
  /** If the change takes effect today. */
  pcpSureTitle: With<'name'>;
  pcpSureText: string;
  /** After a change: it takes effect on "[date]" or at once. Then what happens next. */
  pcpChanged: string;
  /** The day is later than the one on which the current physician leaves the network. */
  pcpGap: With<'name' | 'date'>;
  pcpFrom: With<'name' | 'date'>;
  pcpFromFor: With<'name' | 'person' | 'date'>;
  /** The change has taken effect already. */
  pcpNow: With<'name'>;
  pcpNowFor: With<'name' | 'person'>;
  pcpNext: string;
  pcpNextFrom: With<'date'>;
  confirmationNumber: string;
  /** The previous physician's last day. */
  pcpUntil: With<'date'>;
  /** Nothing was changed, and who to ask. */
  pcpModalErrorHeader: string;
  pcpModalErrorDesc: string;
  pcpModalErrorSubDesc: string;
  close: string;
  /** It isn't known yet whether the physician was changed. */
  pcpOtherModalErrorDesc: string;
  pcpModalOtherErrorSubDesc: string;
}

/** Why a physician can't be chosen, by the back end's code. */
export type PhysicianFailureTexts = Readonly<Record<string, string>>;
