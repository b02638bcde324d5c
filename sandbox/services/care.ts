import { carePlanOperations } from '../../src/services/member/carePlan';
import { olderSessionOperations } from '../../src/services/older/session';
import { type Asking, answer } from '../answering';
import { homeTasks, updateTask } from '../members/tasks';

const carousel = (asking: Asking) => ({ data: { tasks: homeTasks(asking) } });

/** Home and lists tell of one task by the same path. */
answer(carePlanOperations, {
  getCarouselCards: carousel,
  getCarouselPage: carousel,
  deleteCarePlanTask: call => {
    updateTask(call, call.request.taskId, call.request);
    return {};
  },
});
answer(olderSessionOperations, { getCarePlanCarousel: carousel });
