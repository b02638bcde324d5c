/*
 * Leads through the pages of the account setup, starting from the last visited page where one is
 * recorded. The step decides what is drawn: nothing, the closing summary or SetUpPages. Whenever
 * the step changes to a page, an effect logs that page's steps. SetUpPages reports back through
 * onStep and onSaved, and both end in open, which sets the step and begins a new visit.
 */
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { SavedNotice } from '@/features/account/parts';
import { getOrvStatus } from '@/member/plan/contracts';
import { getMemberContractPlanName } from '@/member/plan/memberFlags';
import { mayOnlyLook } from '@/member/plan/memberInfo';
import { useTexts } from '@/member/texts';
import { useExperience } from '@/member/useExperience';
import { leaveScreen } from '@/navigation/unsent';
import { useKeptState, useModule } from '@/navigation/useModule';
import { sendEvent, sendScreenView } from '@/services/analytics';
import { getAccountSetupItems } from '../events';
import { useVisiblePages } from '../hub';
import { getTaskRecord } from '../selectors';
import { AccountSetupCompleted } from '../summary/AccountSetupCompleted';
import { useRecordStep } from '../useRecordStep';
import { SetUpPages } from './SetUpPages';
import { firstStep, type SetUpPage, type SetUpStep } from './steps';

/** The steps that are logged when a page opens. The plan uses them to continue there on any device. */
const OPENED = {
  contact_information: ['CONTACT_INFO'],
  enroll_in_paperless: ['ENROLL_IN_PAPERLESS'],
  communication_preferences: ['COMMUNICATION_SETTINGS', 'VERIFY_YOUR_CONSENT', 'PHONE_CONSENT'],
} as const satisfies Record<SetUpPage, readonly string[]>;

/** Sets up a new member's account: how the plan can contact them, and what it may send. */
export default function AccountSetup() {
  const { getState } = useStore<object>();
  const { pop, whole } = useModule();
  const { unboxYourPlan: title } = useTexts('appNavigation');
  const { sendPageView } = useExperience('Unbox');
  const record = useRecordStep(getAccountSetupItems);
  const isMedicare = useSelector(getOrvStatus);
  const onlyLooks = useSelector(mayOnlyLook);
  const { isPHI } = useSelector(getMemberContractPlanName);
  // Both the choice of the first step and the pages themselves use these rules, so they agree on
  // which pages exist.
  const rules = { isShown: useVisiblePages('account_set_up'), isOnPaper: isPHI };
  // People who may only look don't continue from a recorded page; firstStep gets undefined for
  // them.
  const lastVisited = onlyLooks ? undefined : getTaskRecord(getState(), 'ACCOUNT_SET_UP')?.lastVisitedPage;
  const [step, setStep] = useKeptState('step', firstStep(lastVisited, rules));
  /** Each visit to a page starts with the plan's current data, and may show the result of the previous page. */
  const [visit, setVisit] = useState<{ number: number; notice?: ReactNode }>({ number: 0 });

  const view = (page: string) =>
    sendScreenView(`${isMedicare ? 'Unbox Account (ORV)' : 'Unbox Account'} | ${page}`);
  // Kept beside the step, so that the start is reported once and not again when the component
  // mounts with its kept state.
  const [isBegun, setBegun] = useKeptState('begun', false);
  // An effect event sees the current values without being a dependency, so the effect below can
  // run on mounting only.
  const start = useEffectEvent(() => {
    if (!step) pop();
    if (isBegun) return;
    setBegun(true);
    sendPageView({ title, subSection1: 'unboxPlan' });
    sendEvent('ubyp_start_account', {});
    view('Contact Information');
  });
  useEffect(() => start(), []);
  // Depends on the step alone: a new visit to the same page logs nothing more.
  const tellOpened = useEffectEvent((page: SetUpPage) => {
    if (page === 'communication_preferences') view('Contact Preferences');
    OPENED[page].forEach(record);
  });
  useEffect(() => {
    // The summary has no entry in OPENED, so it must be left out here.
    if (step && step !== 'completed') tellOpened(step);
  }, [step]);

  // Leaving is done by the start effect; this only draws nothing meanwhile. These returns must
  // stay below the hooks, which have to run in the same order on each render.
  if (!step) return null;
  if (step === 'completed') return <AccountSetupCompleted />;

  // Every call replaces the notice, so a notice from an earlier save disappears on the next page
  // change.
  const open = (next: SetUpStep, notice?: ReactNode) => {
    // People who may only look at the plan haven't set up anything.
    if (next === 'completed' && onlyLooks) return pop();
    // The number is the key of SetUpPages, so raising it remounts the page with fresh state even
    // if the step is the same. After a save with stillCalled, for example, the step stays and the
    // number goes from 0 to 1.
    setStep(next);
    setVisit(({ number }) => ({ number: number + 1, notice }));
  };
  // A plain change of page goes through leaveScreen first, while a finished save calls open
  // directly. With stillCalled the member stays on the current step and sees the notice there;
  // otherwise the notice appears on the next one.
  return (
    <SetUpPages
      key={visit.number}
      step={step}
      rules={rules}
      notice={visit.notice}
      onStep={next => leaveScreen(whole, () => open(next))}
      onSaved={(next, stillCalled) =>
        open(stillCalled ? step : next, <SavedNotice stillCalled={stillCalled} />)
      }
    />
  );
}
