import type { With } from './fill';

type Six = `task${1 | 2 | 3 | 4 | 5 | 6}`;

/** Tasks by the answer to the first question, the number of months before the 65th birthday, and their position. */
export type TaskKey =
  | `q1${'A' | 'C'}6${Six}`
  | `q1C6task7_${'mpa' | 'agent'}`
  | 'q1A3task1'
  | 'q1D3task1'
  | `q1${'A' | 'D'}3task2_${'mpa' | 'agent'}`
  | `q1${'A' | 'D'}3task3`;

/** The plan's names for its tasks. Some tasks have several keys. */
export type TaskId =
  | 'taskGuide'
  | 'taskCoverage'
  | 'taskEnrollment'
  | 'taskResources'
  | 'taskVideos'
  | 'taskLinks'
  | 'taskAsk'
  | 'taskAskAgent'
  | 'taskPlans'
  | 'taskCall'
  | 'taskCallAgent'
  | 'taskShop';

export type TaskIds = Record<TaskKey, TaskId>;

export interface AgeInChecklistTexts
  extends TaskIds,
    Record<TaskId | `${TaskId}_section_description`, string> {
  /** The labels of the tasks' buttons. */
  DownloadtheGuide: string;
  LearnMore: string;
  SeeDetails: string;
  GetStarted: string;
  GotoVideos: string;
  ExplorePlans: string;
  HelpmeShopPlans: string;
  Call: string;
  DownloadtheGuideLink: string;
  Complete: string;
  /** For members who also have Medicaid. */
  dsnp: string;
  tasksLeft: With<'count'>;
  noTasksLeft: string;
  datesLeft: string;
  monthsBefore: With<'count'>;
  tickedToo: string;
  taskDone: string;
  doneTasks: string;
  tickLost: string;
  tickLostElsewhere: With<'task'>;
  /** Shown before the questions are answered. */
  noChecklistTitle: string;
  noChecklistText: string;
  changeAnswers: string;
}
