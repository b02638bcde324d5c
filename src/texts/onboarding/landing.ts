import type { With } from '../fill';

type Place = 1 | 2 | 3;

/** The list of first steps: 1 is the account, 2 the tour of the plan, 3 the member's health. */
export type LandingTexts = Record<
  `dashboardSection${Place}` | `dashboardSubSection${Place}` | `dashboardSection${Place}Button`,
  string
> &
  Record<`dashboardSection${Place}Time`, With<'minutes'>> & {
    dashboardTitle: string;
    /** May contain <b>bold</b> words. */
    timeInAll: With<'minutes'>;
    dasboardDesc: string;
    noTimeNow: string;
    /** Some members have never seen the home screen. */
    toHome: string;
    allDoneTitle: string;
    allDone: string;
    /** The home screen lists more tasks than this page, such as choosing a doctor. */
    nearlyDoneTitle: string;
    restAtHome: string;
    /** Members who have taken the tour may want to look up a price there again. */
    tourAgain: string;
    noStepsTitle: string;
    noSteps: string;
  };
