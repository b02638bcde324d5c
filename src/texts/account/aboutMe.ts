/** What the plan asks about the member as a person, and nobody has to answer. */
export interface AboutMeTexts {
  preferNotToProivide: string;
}
