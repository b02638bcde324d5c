/** What the plan may send without paper, and for what it may write or call. */
export interface ConsentTexts {
  saveChanges: string;
}
