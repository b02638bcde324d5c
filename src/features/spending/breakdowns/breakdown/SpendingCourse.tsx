/*
 * Switches between a graph and a paged table of the same answer. The face and period live in
 * useChoices, which is also given an event name with each change. The parent passes the reading
 * in, and may report it as loading for longer than the request itself takes.
 */
import { useState } from 'react';
import { Tabs } from '@/components/cards/Tabs';
import { ToggleButton } from '@/components/cards/ToggleButton';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { usePages } from '@/components/lists/usePages';
import { PageShape } from '@/components/page/PageShape';
import { PageState } from '@/components/page/PageState';
import { useTexts } from '@/member/texts';
import { partState } from '@/module/listState';
import type { Answered } from '@/module/useAnswer';
import type { SpendingGraph } from '@/services/member/accumulators';
import { wholePoints } from './course';
import { SpendGraph } from './SpendGraph';
import { TableView } from './TableView';
import type { useChoices } from './useChoices';

/**
 * Nine payments, for example, fill two pages and leave one payment on a third.
 */
const ROWS_A_PAGE = 4;

interface SpendingCourseProps {
  reading: Answered<SpendingGraph>;
  choices: ReturnType<typeof useChoices>;
}

/** The member's spending over the year, as a graph or as a list with the latest payment first. */
export function SpendingCourse({ reading, choices }: SpendingCourseProps) {
  const texts = useTexts('deductibles');
  const { period, face, choose } = choices;
  const { state, answer, retry } = reading;
  // Reversing puts the latest payment first, given points in order of date. It works in place, so
  // wholePoints has to return an array of its own and not the one in the store.
  const pages = usePages(wholePoints(answer?.annual).reverse(), ROWS_A_PAGE);
  // Remembers the answer for which the banner was closed, not just that it was closed. A different
  // answer object, as after a change of person, brings the banner back.
  const [closedFor, closeFor] = useState<SpendingGraph | null>(null);
  const faces = [
    { key: 'graph', title: texts.graph },
    { key: 'table', title: texts.table },
  ] as const;
  // The order matters: Tabs reports a position, which is used to look up the event in this same
  // list.
  const periods = [
    { key: 'month', title: texts.oneMonth, event: '1_MONTH' },
    { key: 'quarter', title: texts.threeMonths, event: '3_MONTH' },
    { key: 'year', title: texts.year, event: 'YEARLY' },
  ] as const;

  // The annual list decides the state of the whole part, even while the graph shows a month. The
  // period tabs are left out for the table, which lists the whole year.
  return (
    <>
      <ToggleButton
        items={faces}
        selected={face}
        onSelect={key => choose({ face: key }, `${key.toUpperCase()}_TOGGLE`)}
      />
      {face === 'graph' ? (
        <Tabs
          items={periods}
          selected={period}
          onSelect={(key, position) => choose({ period: key }, periods[position]?.event ?? '')}
        />
      ) : null}
      <PageState state={partState(state, answer?.annual)} onRetry={retry} shape={<PageShape cards={1} />}>
        {face === 'graph' ? (
          <SpendGraph graph={answer} period={period} />
        ) : (
          <>
            {answer?.isClaimReversed && answer !== closedFor ? (
              <MessageBanner onClose={() => closeFor(answer)}>{texts.reversedClaimBanner}</MessageBanner>
            ) : null}
            <TableView pages={pages} />
          </>
        )}
      </PageState>
    </>
  );
}
