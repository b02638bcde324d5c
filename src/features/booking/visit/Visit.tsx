/*
 * Opens a booking with one office and decides which page comes first. It waits for the calendar's
 * answer, the member's earlier booking and the reach, and then shows unanswered requests, a notice
 * that there is nothing to book, or the steps themselves. The order of the checks matters, as each
 * one relies on those before it.
 */
import { useStore } from 'react-redux';
import { PageState } from '@/components/page/PageState';
import { useTexts } from '@/member/texts';
import { useAnswer } from '@/module/useAnswer';
import type { BookedProvider } from '../provider';
import { AskedBefore } from '../review/AskedBefore';
import { useOwnVisit } from '../review/useOwnVisit';
import { getAppointmentTypeDropDown } from '../selectors';
import { booking, bookingCalls } from '../state';
import { OfficeCall } from './OfficeCall';
import { useReach } from './useReach';
import { useVisitFacts } from './useVisit';
import { VisitPage } from './VisitPage';
import { VisitSteps } from './VisitSteps';

interface VisitProps {
  provider: BookedProvider;
  vendorCode: string;
}

/** Loads the office's calendar, and checks for an earlier booking whose outcome is still unknown. */
export function Visit({ provider, vendorCode }: VisitProps) {
  const texts = useTexts('appointmentScheduling');
  // Reads the store while drawing, without subscribing, so a change to the types doesn't redraw
  // this by itself.
  const { getState } = useStore<object>();
  const visit = useVisitFacts(provider, vendorCode);
  const own = useOwnVisit(provider);
  const reach = useReach();
  const { state, answer, retry } = useAnswer(booking, bookingCalls.vendorInit, {
    ...visit.calendar,
    address: visit.addressWithCounty,
    schedulingVendor: vendorCode,
    clientType: 'api',
  });
  // Undefined means that the earlier booking isn't known yet, while null passes. If only that or
  // the reach is outstanding, the page still shows "loading", although the calendar has arrived.
  if (state !== 'shown' || !answer || own.visit === undefined || !reach)
    return (
      <VisitPage
        visit={visit}
        name="opening"
        bottom={['failed', 'refused'].includes(state) ? <OfficeCall visit={visit} /> : null}
      >
        <PageState state={state === 'shown' ? 'loading' : state} onRetry={retry} />
      </VisitPage>
    );
  // Comes before the check for types, so that an open request is shown even if the office offers
  // nothing now.
  if (own.visit?.unanswered.length)
    return <AskedBefore visit={visit} times={own.visit.unanswered} onGoOn={own.forget} />;
  if (!getAppointmentTypeDropDown(getState()).length)
    return (
      <VisitPage visit={visit} name="closed" bottom={<OfficeCall visit={visit} isMain />}>
        <PageState state="empty" title={texts.noTypesTitle} message={texts.noTypesMessage} />
      </VisitPage>
    );
  // The steps need the office's answer as vendor, which exists only from here on.
  return <VisitSteps visit={{ ...visit, vendor: answer }} reach={reach} own={own} />;
}
