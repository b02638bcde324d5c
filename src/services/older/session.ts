import type { CarePlanCards, CarouselRequest } from '../member/carePlan';
import type { MemberConfiguration } from '../member/configuration';
import type { InterstitialContext, InterstitialContextRequest } from '../member/session';
import type { SideMenu, SideMenuRequest } from '../member/sideMenu';
import { type Operation, operationsOf } from '../operation';

const { get, post } = operationsOf('older');

/** A visit to one of the older pages. */
interface Visit {
  eventCode: string;
  trackingEventCode: string;
}

/** The session's context, and the data for the home screen and the side menu. */
export const olderSessionOperations = {
  postcontext: post<InterstitialContextRequest, InterstitialContext>('/member/context', 'request', {
    goesAhead: true,
    tellsPlan: true,
  }),
  getConfig: get<void, MemberConfiguration>('/member/config'),
  getSideMenu: post<SideMenuRequest, SideMenu>('/member/sideMenu', 'request'),
  trackMember: post<Visit, unknown>('/member/track', 'request'),
  getCarePlanCarousel: post<CarouselRequest, CarePlanCards>('/member/carePlan/carousel', 'request'),
} satisfies Record<string, Operation>;
