import { routes as account } from '@/features/account/routes';
import { routes as ageIn } from '@/features/ageIn/routes';
import { routes as assessments } from '@/features/assessments/routes';
import { routes as assistant } from '@/features/assistant/routes';
import { routes as benefits } from '@/features/benefits/routes';
import { routes as booking } from '@/features/booking/routes';
import { routes as careManagement } from '@/features/careManagement/routes';
import { routes as claims } from '@/features/claims/routes';
import { routes as documents } from '@/features/documents/routes';
import { routes as feedback } from '@/features/feedback/routes';
import { routes as healthCenter } from '@/features/healthCenter/routes';
import { routes as healthStatements } from '@/features/healthStatements/routes';
import { routes as home } from '@/features/home/routes';
import { routes as idCard } from '@/features/idCard/routes';
import { signedOutRoutes as login } from '@/features/login/routes';
import { routes as messages } from '@/features/messages/routes';
import { routes as notifications } from '@/features/notifications/routes';
import { routes as onboarding } from '@/features/onboarding/routes';
import { routes as pages, signedOutRoutes as signedOutPages } from '@/features/pages/routes';
import { routes as payments } from '@/features/payments/routes';
import { routes as planChoice, signedOutRoutes as signedOutPlanChoice } from '@/features/planChoice/routes';
import { routes as prebill } from '@/features/prebill/routes';
import { routes as profile } from '@/features/profile/routes';
import { signedOutRoutes as registration } from '@/features/registration/routes';
import { signedOutRoutes as resources } from '@/features/resources/routes';
import { routes as rewards } from '@/features/rewards/routes';
import { routes as savings } from '@/features/savings/routes';
import { routes as spending } from '@/features/spending/routes';
import { routes as support } from '@/features/support/routes';
import { routes as videos } from '@/features/videos/routes';
import { needsCover } from '@/module/needsCover';
import { joinTables } from '@/navigation/joinTables';
import { setRoutes } from '@/navigation/routeTable';
import { routes as care } from './care/routes';

// Each feature names its routes, and a page's code loads when it first opens. The parameters of a route are
// the props of its container.

/** Before sign-in. The first route is the one that opens. */
export const SIGNED_OUT = joinTables('route', {
  login,
  planChoice: signedOutPlanChoice,
  registration,
  resources,
  pages: signedOutPages,
});

/** What members keep when their plan ends: records of the past, and all that no plan has to pay for. */
const LASTING = joinTables('route', {
  home,
  planChoice,
  account,
  ageIn,
  assistant,
  benefits,
  care,
  claims,
  documents,
  feedback,
  healthStatements,
  idCard,
  messages,
  notifications,
  payments,
  profile,
  rewards,
  savings,
  spending,
  support,
  videos,
  pages,
});

/** What only a paying plan can offer. After it has ended, these pages say so themselves. */
const COVERED = joinTables('route', {
  assessments,
  booking,
  careManagement,
  healthCenter,
  onboarding,
  prebill,
});

/** After sign-in. */
export const SIGNED_IN = joinTables('route', { LASTING, COVERED: needsCover(COVERED) });

declare global {
  /** Lets code below these tables open pages by name, with checked types but without importing them. */
  interface AppTables {
    routes: typeof SIGNED_OUT & typeof SIGNED_IN;
  }
}

setRoutes({ signedOut: SIGNED_OUT, signedIn: SIGNED_IN });
