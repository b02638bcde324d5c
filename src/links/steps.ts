import type { LinkedName, RouteArguments, RouteName } from '@/navigation/routeTable';
import type { CarePlanTask } from '@/services/member/carePlan';
import type { EventRecord } from '@/services/member/session';
import { settings } from '@/session/settings';
import type { PayloadAction } from '@/slices/actions';
import { type UsageLabel, usageEvent } from './usageEvent';

/** A link whose terms have to be accepted before it leaves the app, and the card to which it belongs. */
export interface LinkOut {
  link: string;
  task?: CarePlanTask;
  status?: string;
}

/** One effect of a press, which may have several, in this order. */
export type Step =
  | { does: 'open'; name: string; params?: object }
  | { does: 'call'; number: string }
  | { does: 'mail'; address: string }
  | { does: 'openPartnerApp' }
  | ({ does: 'askTerms' } & LinkOut)
  | { does: 'complete'; task: CarePlanTask; status: string }
  | { does: 'dispatch'; action: PayloadAction }
  | { does: 'count'; event: string; params: Readonly<Record<string, unknown>> };

/** Like those of the NavigationService: `navigate` for the app's pages, `open` for names from back ends. */
export const navigate = <Name extends RouteName>(...[name, params]: RouteArguments<Name>): Step => ({
  does: 'open',
  name,
  params,
});
export const open = <Name extends string>(name: LinkedName<Name>, params?: object): Step => ({
  does: 'open',
  name,
  params,
});

export const openAddress = (responseURL: string): Step => navigate('WebViewPage', { responseURL });

export const count = (event: string, params: Readonly<Record<string, unknown>>): Step => ({
  does: 'count',
  event,
  params,
});

export const countPress = (cta_name: string, cta_type: string) => count('cta_click', { cta_name, cta_type });

export const dispatch = (action: PayloadAction): Step => ({ does: 'dispatch', action });

export const tell = (event: EventRecord) => dispatch(settings.actions.logEventRequest(event));

export function tellUsage(press?: UsageLabel): Step[] {
  const event = usageEvent(press);
  return event ? [tell(event)] : [];
}
