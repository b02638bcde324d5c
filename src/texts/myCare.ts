/** Ways to contact the plan, on the pages about care. */
export interface MyCareTexts {
  messageCenter: string;
  myCommunicationMyCare2: string;
}

/** Consecutive sentences. The second and the fourth are emphasised. */
export type MyCareErrorTexts = Readonly<Record<`mycareError${1 | 2 | 3 | 4 | 5}`, string>>;
