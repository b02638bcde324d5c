import { createSelector } from '@reduxjs/toolkit';
import { getRoute } from '@/services/route';
import { getOrvStatus } from '@/session/contracts';
import { dashboard } from '@/session/dashboard';
import { getEgwpStatus } from '@/session/memberFlags';

/** The home of the digital platform also serves everybody on Medicare. */
export const getHomeLayout = (root: object) =>
  getRoute() === 'digital' || getOrvStatus(root) || getEgwpStatus(root) ? 'navredesign' : 'dashboard';

/** The cards of the care plan that the member is not done with. */
export const getCards = createSelector(
  [
    (root: object) => dashboard.read(root).carouselSuccess?.data?.tasks,
    (root: object) => dashboard.read(root).limitedDeleteArr,
  ],
  (tasks = [], done) => {
    const ids = new Set(done.map(({ taskId }) => taskId));
    return tasks.filter(({ taskId }) => !taskId || !ids.has(taskId));
  },
);
