/*
 * Gathers what the virtual visit page needs from three requests. The Find Care start comes first,
 * and the virtual health request is built from its stored result; the quick links depend only on
 * the language. The flags and the health answer then go through vendorsFor, whose result also
 * feeds the check for members of other plans.
 */
import { useSelector } from 'react-redux';
import { activeDoctorOf } from '@/care/calls/activeDoctor';
import { careTeamCalls } from '@/care/calls/careTeamCalls';
import { choiceCalls } from '@/care/calls/choiceCalls';
import { searchCalls } from '@/care/calls/searchCalls';
import { getFindCareFlags, getFindCareInit } from '@/care/selectors';
import { myCareTeam } from '@/care/state';
import { getMemberContractPlanName } from '@/member/plan/memberFlags';
import { getDashboardConfig } from '@/member/plan/memberInfo';
import { useLanguage } from '@/member/useLanguage';
import { partState } from '@/module/listState';
import { useAnswer } from '@/module/useAnswer';
import { isForOthers, vendorsFor } from './vendors';

const ONCE = { takesHeld: true };

/** The partners for video visits that this member can use, depending on their plan and doctor. */
export function useVirtualCare() {
  const language = useLanguage();
  const { isASOGroup, isMPP } = useSelector(getMemberContractPlanName);
  const init = useAnswer(
    myCareTeam,
    searchCalls.getFindCareInit,
    { isASOMPPGroupFlag: Boolean(isASOGroup || isMPP), isVirtualVisit: true },
    ONCE,
  );
  const started = useSelector(getFindCareInit);
  const flags = useSelector(getFindCareFlags);
  const planFlags = useSelector(getDashboardConfig)?.flags;
  // Has no request to pass until the start data is in the store, because the active doctor is
  // taken from it.
  const health = useAnswer(
    myCareTeam,
    careTeamCalls.careTeamUpdateVirtualHealthRequest,
    started ? activeDoctorOf({ data: started }) : undefined,
    ONCE,
  );
  const links = useAnswer(myCareTeam, choiceCalls.getQuickLinkCode, { language }, ONCE);
  // Recomputed on every render. Until the health answer arrives, isZerozuzPCP is undefined and
  // that partner is left out.
  const vendors = vendorsFor({ flags, isZerozuzPCP: health.answer?.isZerozuzPCP });
  // The page stays in loading while the health request runs, so a partner isn't added to a list
  // that is already visible. If that request fails, the state of the start request counts and the
  // other partners are still offered. isForOthers stays false until both the health answer and the
  // plan flags exist, so missing data never sends anyone away.
  return {
    state: partState(init.state === 'shown' && health.state === 'loading' ? 'loading' : init.state, flags),
    retry: init.retry,
    vendors,
    /** The first day of a plan that hasn't started yet. */
    startsOn: flags?.isFuture ? health.answer?.effectiveDate : undefined,
    mentalHealth: links.answer?.data?.find(
      ({ triageCategoryType }) => triageCategoryType === 'behavioralHealth',
    ),
    isForOthers:
      Boolean(health.answer && planFlags) &&
      isForOthers({
        flags: { ...planFlags },
        hasVendors: vendors.length > 0,
        isMedAdvantage: health.answer?.isMedAdvantage,
      }),
  };
}
