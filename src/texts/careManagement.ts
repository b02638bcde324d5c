/** Calls with a nurse. */
export interface CareManagementTexts {
  /** Where members learn more whose plan has no such calls. */
  ineligibleLinkout: string;
}
