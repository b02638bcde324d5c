import type { With } from './fill';

/** The tasks of the care plan, wherever the health center lists them. */
interface CareTaskTexts {
  earns: With<'points'>;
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
  oneToDo: string;
  severalToDo: With<'count'>;
  nothingLeft: string;
  oneDone: string;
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

/** The health center. */
export interface CareLaunchTexts extends CareTaskTexts, ChecklistTexts {}
