import type { With } from '../fill';

type Place = 1 | 2 | 3;

/** The list of first steps: 1 is the account, 2 the tour of the plan, 3 the member's health. */
export type LandingTexts = Record<
  `dashboardSection${Place}` | `dashboardSubSection${Place}` | `dashboardSection${Place}Button`,
  string
> &
  Record<`dashboardSection${Place}Time`, With<'minutes'>> & {
    dashboardTitle: string;
    /** May hold <b>bold</b> words. */
    timeInAll: With<'minutes'>;
    dasboardDesc: string;
    noTimeNow: string;
    /** Some have never seen it. */
    toHome: string;
    allDoneTitle: string;
    allDone: string;
    /** The home has more of them than this list, such as choosing a doctor. */
    nearlyDoneTitle: string;
    restAtHome: string;
    /** Who has taken the tour may look a price up there again. */
    tourAgain: string;
    noStepsTitle: string;
    noSteps: string;
  };
