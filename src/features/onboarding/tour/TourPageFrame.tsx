/*
 * Loads the editors' content for one tour page and puts the shared parts around the page's own
 * component. On mount it logs the view and the page's steps; on leaving by either button it logs
 * the first step again. A page that consists only of the editors' words and turns out to have none
 * is skipped through `onNothing`. `PageAhead` makes the same request as the frame, which is what
 * lets it load a page in advance.
 */
import { useEffect, useEffectEvent } from 'react';
import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { DualButtons } from '@/components/buttons/DualButtons';
import { PageShape } from '@/components/page/PageShape';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { useWords } from '@/components/text/useWords';
import { shortName } from '@/format/people';
import { getOrvStatus } from '@/member/plan/contracts';
import { getMemberContractPlanName } from '@/member/plan/memberFlags';
import { getMemberInfo } from '@/member/plan/memberInfo';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { partState } from '@/module/listState';
import { useAnswer } from '@/module/useAnswer';
import { sendScreenView } from '@/services/analytics';
import { fill } from '@/texts/fill';
import { countPress } from '../countPress';
import { getExploreMyPlanItems } from '../events';
import { unboxYourPlan } from '../state';
import { useRecordStep } from '../useRecordStep';
import { dataMapper, entryOf } from './content';
import type { TourPage } from './pages';

/** The editors' content for a page. */
const usePageWords = (pageId: string) =>
  useAnswer(unboxYourPlan, unboxYourPlan.calls.getUbypPZNContent, { pageId, locale: useLanguage() });

/** Preloads the next page while the member reads the current one. */
export function PageAhead({ pageId }: { pageId: string }) {
  usePageWords(pageId);
  return null;
}

interface TourPageFrameProps {
  page: TourPage;
  /** The position in the whole tour, starting at 1. */
  number: number;
  count: number;
  onContinue: () => void;
  /**
   * Left out on the first page, which then has a single button.
   */
  onBack?: () => void;
  /** Called if the page has no content. */
  onNothing: () => void;
}

/** The frame of a tour page: the progress, the editors' heading, the page's content, and the buttons. */
export function TourPageFrame({ page, number, count, onContinue, onBack, onNothing }: TourPageFrameProps) {
  const { section, pageId, steps, views, Content, Notice, isOnlyWords = false, hasPlainLists } = page;
  // The first step stands for the page: `ExploreMyPlan` looks for it when it resumes the tour.
  const [step] = steps;
  const texts = useTexts('unBoxYourPlan');
  const { back } = useTexts('general');
  const words = useWords();
  const isMedicare = useSelector(getOrvStatus);
  const whose = shortName(useSelector(getMemberInfo));
  const hasNetwork = useSelector((root: object) => !getMemberContractPlanName(root).isMedSupp);
  const record = useRecordStep(getExploreMyPlanItems);
  const { state, answer, retry } = usePageWords(pageId);

  // Medicare members are counted under the first view name, others under the second.
  const open = useEffectEvent(() => {
    sendScreenView(views[isMedicare ? 0 : 1]);
    steps.forEach(record);
  });
  useEffect(() => open(), []);

  const content = dataMapper(answer?.data ?? [], isMedicare && hasPlainLists);
  const entries = content.headerObjMapper;
  // Only a finished load can be empty. After a failure the state isn't 'shown', so the page stays
  // and offers to try again.
  const isEmpty = isOnlyWords && state === 'shown' && !entries.length;
  const hasWords = entries.some(({ headerTitle, content: text }) => headerTitle || text);
  // With entries, the state also depends on whether one of them has a title or text. Without
  // entries, the state of the request is passed on as it is.
  const come = { state: entries.length ? partState(state, hasWords || undefined) : state, retry };
  // The parent passes a new function on each render. As an effect event it stays out of the
  // dependencies, so the effect doesn't run again for it and skip a second page.
  const passOver = useEffectEvent(onNothing);
  useEffect(() => {
    if (isEmpty) passOver();
  }, [isEmpty]);

  // Makes the handler for a button. `text` is the fixed English name for the count, while the
  // button itself shows the member's language.
  const leave = (text: string, go: () => void) => () => {
    go();
    countPress(text);
    record(step);
  };
  const forth = { title: words.goOn, onPress: leave('Continue', onContinue) };
  const before = onBack && { title: back, onPress: leave('Back', onBack) };
  const buttons = before ? <DualButtons left={before} right={forth} /> : <AppButton {...forth} />;
  // An empty page keeps the loading shape until it is passed over, so the member never sees a bare
  // heading. The buttons work meanwhile, so nobody has to wait for the content.
  if (state === 'loading' || isEmpty)
    return (
      <Screen bottom={buttons}>
        {Notice ? <Notice /> : null}
        <PageShape />
      </Screen>
    );
  const name = texts[`tour_${section}`];
  // Only members without Medicare get the page's own title. Otherwise, or if that text is missing,
  // the editors' heading is used, and then the section's name.
  const ownTitle = !isMedicare && page.title && texts[page.title];
  const heading = page.isFirstHeading ? entries[0] : entryOf(content, 'header');
  // Pages with more than the editors' words are drawn even if those words fail to load, because
  // `PageState` is told 'shown'. They receive the real state in `come`.
  return (
    <Screen bottom={buttons}>
      {Notice ? <Notice /> : null}
      <AppText variant="note">
        <AppText variant="smallBold">{name}</AppText>
        {`, ${fill(texts.tourPage, { page: number, count })}`}
        {page.isOwnCosts && hasNetwork ? ` · ${fill(texts.forWhom, { name: whose })}` : ''}
      </AppText>
      <AppText variant="title">{ownTitle || heading?.headerTitle || name}</AppText>
      <PageState state={isOnlyWords ? come.state : 'shown'} onRetry={retry}>
        <Content content={content} come={come} />
      </PageState>
    </Screen>
  );
}
