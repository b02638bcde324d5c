/** Where the plan reaches the member. */
export interface ContactDataTexts {
  mailingAddress: string;
}
