import { carePlanOperations } from '../../src/services/member/carePlan';
import { olderSessionOperations } from '../../src/services/older/session';
import { type Asking, answer } from '../answering';
import { homeTasks, updateTask } from '../members/tasks';

const carousel = (asking: Asking) => ({ data: { tasks: homeTasks(asking) } });

/** The home and the lists use the same request to report a task. */
answer(carePlanOperations, {
  getCarouselCards: carousel,
  getCarouselPage: carousel,
  deleteCarePlanTask: call => {
    updateTask(call, call.request.taskId, call.request);
    return {};
  },
});
answer(olderSessionOperations, { getCarePlanCarousel: carousel });
