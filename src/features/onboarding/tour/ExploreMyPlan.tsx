/*
 * Shows the member's plan as a row of pages, followed by the closing summary. `place` is an index
 * into the list from `tourPages`, and every move changes it: one step by `go`, or a jump by
 * `openSection`. The current page is drawn by `TourPageFrame`, while `PageAhead` already loads the
 * content of the next one. Links, video and sections reach the pages through `TourContext`.
 */
import { useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { KeptStep } from '@/components/form/StepFrame';
import { AppHeader } from '@/components/page/AppHeader';
import { getOrvStatus } from '@/member/plan/contracts';
import { getEgwpStatus } from '@/member/plan/memberFlags';
import { useAnswer } from '@/module/useAnswer';
import { useHardwareBack } from '@/native/input/useHardwareBack';
import { useKeptState, useModule } from '@/navigation/useModule';
import type { TourSection } from '@/texts/onboarding/tour';
import { getTaskRecord } from '../selectors';
import { unboxYourPlan } from '../state';
import { AllSet } from '../summary/AllSet';
import { type TourPage, tourPages } from './pages';
import { PageAhead, TourPageFrame } from './TourPageFrame';
import { useEditorsLinks } from './useEditorsLinks';
import { TourContext } from './useTour';
import { useWelcomeVideo } from './welcome/useWelcomeVideo';

/** The position of the page where the member left the tour, according to the step that was logged there. */
const placeOf = (pages: readonly TourPage[], lastVisited = '') =>
  Math.max(
    pages.findIndex(({ steps: [step] }) => step === lastVisited.toUpperCase()),
    0,
  );

/**
 * Hidden only if the record says false outright. Without a record, a matching entry or a value for
 * `visible`, the prescriptions stay in the tour.
 */
const hidesPrescriptions = (root: object) =>
  getTaskRecord(root, 'EXPLORE_MY_PLAN')?.subModules?.some(
    ({ name, visible }) => name === 'PRESCRIPTIONS' && visible === false,
  );

/** A tour of the member's own plan, one page at a time. */
export default function ExploreMyPlan() {
  const { getState } = useStore<object>();
  const { pop } = useModule();
  // Read once, because `place` is a mere index: if these rules changed during the tour, the same
  // number would mean another page.
  const [rules] = useState(() => ({
    isMedicare: getOrvStatus(getState()),
    hasPrescriptions: !hidesPrescriptions(getState()),
  }));
  const video = useWelcomeVideo();
  const pages = tourPages({ ...rules, hasVideo: video !== undefined });
  // Loads the member's figures while they read the first pages.
  useAnswer(unboxYourPlan, unboxYourPlan.calls.getExploreMyPlanInit, {});
  const { openLink, terms } = useEditorsLinks();
  // The last visited step is compared with the first step of each page. If none matches, the
  // search gives -1, which `placeOf` raises to 0, the first page.
  const [place, setPlace] = useKeptState(
    'page',
    placeOf(pages, getTaskRecord(getState(), 'EXPLORE_MY_PLAN')?.lastVisitedPage),
  );
  // The direction of the last move. A page without content is passed over in this direction. If it
  // always went forward, a member going back to such a page would be returned to the one they came
  // from.
  const [isForward, setForward] = useState(true);
  const isEgwp = useSelector((root: object) => getOrvStatus(root) && getEgwpStatus(root));

  const go = (step: 1 | -1) => {
    setForward(step > 0);
    setPlace(place + step);
  };
  // From the second page, with index 1, this leaves the tour and doesn't show the opening page
  // again.
  const back = () => (place <= 1 ? pop() : go(-1));
  useHardwareBack(() => {
    back();
    return true;
  }, place > 1);

  // Continuing from the last page makes `place` equal to the number of pages: with 8 pages, index
  // 8 finds nothing, and the summary is shown.
  const page = pages[place];
  const after = pages[place + 1];
  if (!page) return <AllSet comingFrom="exploreMyPlan" />;
  // A jump counts as going forward, so if the section's first page is empty, the member lands on
  // the one after it. The set lists each section once, in the order of the pages.
  const tour = {
    openSection: (section: TourSection) => {
      setForward(true);
      setPlace(pages.findIndex(other => other.section === section));
    },
    sections: [...new Set(pages.map(({ section }) => section))],
    openLink,
    video,
  };
  // The key gives each page a fresh `TourPageFrame`. The frame relies on this, as it logs the
  // visit only when it is mounted.
  return (
    <TourContext value={tour}>
      <AppHeader title="unboxYourPlan" onBack={back} />
      <KeptStep key={page.pageId} name={page.pageId}>
        <TourPageFrame
          page={page}
          number={place + 1}
          count={pages.length}
          onContinue={() => go(1)}
          // For members of a former employer's plan, nothing comes before the page about benefits, so going back leaves
          // the tour.
          onBack={place === 0 ? undefined : () => (place === 1 && isEgwp ? pop() : go(-1))}
          onNothing={() => go(isForward ? 1 : -1)}
        />
      </KeptStep>
      {after ? (
        <KeptStep key={`${after.pageId} ahead`} name={after.pageId}>
          <PageAhead pageId={after.pageId} />
        </KeptStep>
      ) : null}
      {terms}
    </TourContext>
  );
}
