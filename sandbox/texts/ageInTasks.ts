import type { TaskIds } from '../../src/texts/ageInChecklist';

/** The tasks by position. Keys contain the first answer, and the months until somebody's 65th birthday. */
export const taskIds: TaskIds = {
  q1A6task1: 'taskGuide',
  q1A6task2: 'taskCoverage',
  q1A6task3: 'taskEnrollment',
  q1A6task4: 'taskResources',
  q1A6task5: 'taskVideos',
  q1A6task6: 'taskLinks',
  q1C6task1: 'taskGuide',
  q1C6task2: 'taskCoverage',
  q1C6task3: 'taskEnrollment',
  q1C6task4: 'taskResources',
  q1C6task5: 'taskVideos',
  q1C6task6: 'taskLinks',
  q1C6task7_mpa: 'taskAsk',
  q1C6task7_agent: 'taskAskAgent',
  q1A3task1: 'taskPlans',
  q1A3task2_mpa: 'taskCall',
  q1A3task2_agent: 'taskCallAgent',
  q1A3task3: 'taskShop',
  q1D3task1: 'taskShop',
  q1D3task2_mpa: 'taskCall',
  q1D3task2_agent: 'taskCallAgent',
  q1D3task3: 'taskShop',
};
