/** Apps of others that read the member's data. */
export interface DataSharingTexts {
  noOutsideApps: string;
}
