import type { WellnessTexts } from './careWellness';
import type { With } from './fill';

/** The tasks of the care plan, wherever the health center lists them. */
interface CareTaskTexts {
  earns: With<'points'>;
  /** Members with Medicare earn dollars. */
  earnsDollars: With<'amount'>;
  earned: With<'points'>;
  done: string;
  /** Removes a lesson from the list. */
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

/** Everything that would be good for the family's health this year. */
interface ChecklistTexts {
  careChecklistTitle: string;
  /** Shown while the number of tasks is unknown. */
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
  /** For somebody who helps this person. */
  clpHelperSubHeader: With<'name'>;
  tasksTitle: string;
  viewAllTasks: string;
  /** Selects the person whose tasks are shown. */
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
  /** For members with Medicare, whose programme doesn't use points. */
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
  /** Helps members to decide whether to have an operation. */
  welvieTitle: string;
  welvieText: With<'number'>;
  footerTitle: string;
  footerBody: string;
}

/** The health center. Some keys exist a second time with "M" at the end, for members with Medicare. */
export interface CareLaunchTexts extends CareTaskTexts, ChecklistTexts, FirstPageTexts, WellnessTexts {}
