/** Ways to the plan that stand on the pages about care. */
export interface MyCareTexts {
  messageCenter: string;
  myCommunicationMyCare2: string;
}

/** One sentence after another; the second and the fourth stand out. */
export type MyCareErrorTexts = Readonly<Record<`mycareError${1 | 2 | 3 | 4 | 5}`, string>>;
