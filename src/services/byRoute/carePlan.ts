import { type CarouselRequest, carePlanOperations } from '../member/carePlan';
import { olderSessionOperations } from '../older/session';
import { byRoute } from '../platform';

const { getCarouselCards, getCarouselPage } = carePlanOperations;
const { getCarePlanCarousel: olderCards } = olderSessionOperations;

const forMedicare = byRoute({ digital: getCarouselPage, legacy: olderCards, U65: olderCards });
const forOthers = byRoute({ digital: getCarouselCards, legacy: olderCards, U65: olderCards });

export const getCarePlanCarousel = ({ isOrvStatus }: Pick<CarouselRequest, 'isOrvStatus'>) =>
  isOrvStatus ? forMedicare() : forOthers();
