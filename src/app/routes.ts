import { routes as account } from '@/features/account/routes';
import { routes as assistant } from '@/features/assistant/routes';
import { routes as benefits } from '@/features/benefits/routes';
import { routes as claims } from '@/features/claims/routes';
import { routes as documents } from '@/features/documents/routes';
import { routes as healthStatements } from '@/features/healthStatements/routes';
import { routes as home } from '@/features/home/routes';
import { routes as idCard } from '@/features/idCard/routes';
import { signedOutRoutes as login } from '@/features/login/routes';
import { routes as messages } from '@/features/messages/routes';
import { routes as notifications } from '@/features/notifications/routes';
import { routes as pages, signedOutRoutes as signedOutPages } from '@/features/pages/routes';
import { routes as payments } from '@/features/payments/routes';
import { routes as planChoice, signedOutRoutes as signedOutPlanChoice } from '@/features/planChoice/routes';
import { routes as prebill } from '@/features/prebill/routes';
import { signedOutRoutes as resources } from '@/features/resources/routes';
import { routes as savings } from '@/features/savings/routes';
import { routes as spending } from '@/features/spending/routes';
import { setRoutes } from '@/navigation/routeTable';
import { routes as care } from './care/routes';

// Each feature names its routes and loads a page's code when it first opens. A route's parameters are the properties of
// its container. Until a feature has joined here, whatever leads to it opens the page that says so.

/** Before sign-in. The first route opens. */
export const SIGNED_OUT = { ...login, ...signedOutPlanChoice, ...resources, ...signedOutPages };

/** After sign-in. */
export const SIGNED_IN = {
  ...home,
  ...planChoice,
  ...account,
  ...assistant,
  ...benefits,
  ...care,
  ...claims,
  ...documents,
  ...healthStatements,
  ...idCard,
  ...messages,
  ...notifications,
  ...payments,
  ...prebill,
  ...savings,
  ...spending,
  ...pages,
};

setRoutes({ signedOut: SIGNED_OUT, signedIn: SIGNED_IN });
