/** What members keep up to date themselves. */
export interface MyAccountTexts {
  headerAddAddress: string;
  editAddress: string;
}
