/*
 * Shows the full list of matches, fetched in growing ranges through useGrowingAnswer and
 * search.everybodyTo. Rows without a name are dropped, and in a video search the rest are
 * regrouped by videoFirst. PageState gets both the raw and the filtered list, while MatchList
 * draws the rows and asks for more.
 */
import type { ComponentProps } from 'react';
import { useSelector } from 'react-redux';
import { visitsOf } from '@/care/provider/marks';
import { nameOf } from '@/care/select/nameOf';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { PageState } from '@/components/page/PageState';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { listState } from '@/module/listState';
import { useGrowingAnswer } from '@/module/useGrowingAnswer';
import type { MatchedProvider } from '@/services/member/doctorMatch';
import { matchCalls, pdm } from '../state';
import { AskedFor } from './AskedFor';
import { MatchList } from './MatchList';
import type { MatchSearch } from './useMatchSearch';

/** This list only loads the rows that it shows, and none in advance. */
const AHEAD = 9;

const ROWS = 10;

/** Sorts each batch of rows separately, so that rows that are already visible don't move. */
const videoFirst = (doctors: readonly MatchedProvider[]) =>
  Array.from({ length: Math.ceil(doctors.length / ROWS) }, (_, step) => {
    // With 25 doctors there are 3 batches: rows 0 to 9, 10 to 19 and 20 to 24. An empty list gives
    // no batches.
    const rows = doctors.slice(step * ROWS, (step + 1) * ROWS);
    const isByVideo = (doctor: MatchedProvider) => visitsOf(doctor) !== 'office';
    // Filtering keeps the order, so doctors stay ranked within each half. A batch of office,
    // video, office becomes video, office, office.
    return [...rows.filter(isByVideo), ...rows.filter(doctor => !isByVideo(doctor))];
  }).flat();

interface AllMatchesProps extends Pick<ComponentProps<typeof MatchList>, 'onSaved'> {
  search: MatchSearch;
  onEdit: () => void;
}

/** All doctors of the chosen kind near the chosen place, best matches first. */
export function AllMatches({ search, onEdit, onSaved }: AllMatchesProps) {
  const texts = useTexts('doctorMatch');
  const isVideoSearch = useSelector((root: object) => pdm.read(root).isVCO);
  // search.best is a new object on each render, but its JSON text stays equal while the wishes do,
  // so it can be compared by value. An end of 19 from the hook becomes 10 in the request.
  const list = useGrowingAnswer(pdm, matchCalls.getAllMatches, JSON.stringify(search.best), end =>
    search.everybodyTo(end - AHEAD),
  );
  const found = list.answer?.provider;
  const named = (found?.providerList ?? []).filter(nameOf);
  const doctors = isVideoSearch ? videoFirst(named) : named;
  return (
    <PageState
      state={listState(list.state, found?.providerList, doctors)}
      onRetry={list.retry}
      title={texts.noneTitle}
    >
      <AppText variant="title">{texts.allTitle}</AppText>
      <AskedFor onEdit={onEdit} />
      {isVideoSearch ? <MessageBanner>{texts.allNote}</MessageBanner> : null}
      <MatchList
        doctors={doctors}
        total={found?.totalCount}
        first={list.shown}
        onMore={list.grow}
        busy={list.asked === 'loading'}
        hasFailed={list.asked === 'failed'}
        onSaved={onSaved}
      />
    </PageState>
  );
}
