import type { WellnessTexts } from './careWellness';
import type { With } from './fill';

/** The tasks of the care plan, wherever the health center lists them. */
interface CareTaskTexts {
  earns: With<'points'>;
  /** Medicare pays in dollars. */
  earnsDollars: With<'amount'>;
  earned: With<'points'>;
  done: string;
  /** Takes a lesson off the list. */
  dismiss: string;
  notDismissed: string;
  optOutTitle: string;
  optOutText: string;
  optOutYes: string;
  optOutNo: string;
  success: string;
  sorry: string;
  mtmNotificationDescSuccess: string;
  mtmNotificationDescError: string;
}

/** Everything that would do the family good this year. */
interface ChecklistTexts {
  careChecklistTitle: string;
  /** While nobody knows how much there is. */
  checklistHeader: string;
  checklistSubHeader: string;
  severalToDo: With<'count'>;
  nothingLeft: string;
  severalDone: With<'count'>;
  narrowedTo: With<'choices'>;
  filter: string;
  clear: string;
  noTasksChecklistTitle: string;
  noTasksChecklistSubTitle: string;
  takeToWalletChecklist: string;
  nothingForPerson: With<'name'>;
  nothingFitsTitle: string;
  nothingFitsText: string;
}

/** The first page of the health center. */
interface FirstPageTexts {
  healthCenterTitle: string;
  clpGreeting: With<'name'>;
  clpStaticHeader: string;
  clpStaticSubHeader: string;
  /** For who helps this person. */
  clpHelperSubHeader: With<'name'>;
  tasksTitle: string;
  viewAllTasks: string;
  /** Whose tasks are shown. */
  selectItem: string;
  careLaunchSubText: string;
  careLaunchCompletedSubText: string;
  noTasksTitle: string;
  noTasksSubTitle: string;
  takeToWallet: string;
  nurseTitle: string;
  nurseText: string;
  staticScheduleNow: string;
  nurseLearnMore: string;
  rewardsTitle: string;
  /** For Medicare members, whose programme counts no points. */
  rewardsTextM: string;
  rewardsButton: string;
  readingsTitle: string;
  medicinesTitle: string;
  refillBy: With<'date'>;
  costToolsLinkText: string;
  costToolsLinkTextURL: string;
  readOnTitle: string;
  healthierHeader: string;
  healthierSubHeader: string;
  healthierHeaderButtonText: string;
  mentalWellnessTitle: string;
  mentalWellnessText: string;
  serviceJourneyLearnMore: string;
  staticActiveProgramHeader: string;
  staticActiveProgramSubHeader: string;
  viewMyPrograms: string;
  viewMyProgramsURL: string;
  moreCareTitle: string;
  centersTitle: string;
  centersText: string;
  centersButton: string;
  journeyArticleCardLinkOne: string;
  journeyArticleCardLinkOneORV: string;
  visitsTitle: string;
  visitsText: string;
  journeyArticleCardTwoButtonTextNew: string;
  helpTitle: string;
  helpText: string;
  helpButton: string;
  helpTitleM?: string;
  helpTextM?: string;
  helpButtonM?: string;
  journeyArticleCardLinkThree: string;
  /** For patients of the partner's clinics. */
  journeyArticleCardLinkThreeZerozuz: string;
  /** Helps members to decide before an operation. */
  welvieTitle: string;
  welvieText: With<'number'>;
  footerTitle: string;
  footerBody: string;
}

/** The health center. A key may come again with "M" at its end: the words for Medicare members. */
export interface CareLaunchTexts extends CareTaskTexts, ChecklistTexts, FirstPageTexts, WellnessTexts {}
