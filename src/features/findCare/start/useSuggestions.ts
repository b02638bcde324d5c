import { useSelector } from 'react-redux';
import { choiceCalls } from '@/care/calls/choiceCalls';
import { DENTAL_CARE } from '@/care/kinds/codes';
import { getPosition } from '@/care/place/getPosition';
import { isDental } from '@/care/select/planType';
import { getEpsValue, getNetworkCodes } from '@/care/selectors';
import { myCareTeam } from '@/care/state';
import { useLanguage } from '@/member/useLanguage';
import { partState } from '@/module/listState';
import { type Read, useAnswer } from '@/module/useAnswer';
import { useHasRested } from '@/module/useHasRested';
import type { SuggestedTerm, Suggestions } from '@/services/member/findCareChoices';
import type { Slice } from '@/slices/makeSlice';

export const FEWEST_LETTERS = 3;

const care: Slice = myCareTeam;
const callOf = (tellsCosts: boolean): Read =>
  tellsCosts ? choiceCalls.getEpsPredictiveSearch : choiceCalls.getPredictiveSearch;

/** "All", or the only category in which the member searches. */
export const getSearchSection = (root: object) => myCareTeam.read(root).selectedSmartSearchCategory || 'All';

/**
 * Whether a suggestion suits dental-only plans. The previous generation also keeps conditions that several kinds of
 * doctor treat.
 */
export const isForTeeth = ({ code, parent, specialties }: SuggestedTerm, isOlder = false) =>
  parent === DENTAL_CARE || (isOlder ? specialties !== undefined : code === DENTAL_CARE);

/**
 * Suggestions for the typed text. There are none before the third letter, and never any for an earlier text. The
 * previous generation uses the service without costs.
 */
export function useSuggestions(typed: string, { isOlder = false } = {}) {
  const language = useLanguage();
  const tellsCosts = useSelector(getEpsValue) && !isOlder;
  const hasTeethOnly = useSelector(isDental);
  const networks = useSelector(getNetworkCodes) ?? '';
  const distance = useSelector((root: object) => myCareTeam.read(root).ChangeSelectedDistance) ?? 20;
  const type = useSelector(getSearchSection);
  const position = useSelector(getPosition);
  const term = typed.trim();
  const isAsked = term.length >= FEWEST_LETTERS;
  const hasRested = useHasRested(term);
  const { latitude = '', longitude = '' } = position ?? {};
  const { state, answer, retry } = useAnswer(
    care,
    callOf(tellsCosts),
    isAsked && hasRested
      ? { language, distance, latitude, longitude, plan: '', networks, term, type }
      : undefined,
  );
  const { terms, providers } = (answer ?? {}) as Suggestions;
  return {
    isAsked,
    state: partState(state, terms ?? providers),
    retry,
    term,
    terms: (terms ?? []).filter(
      suggested =>
        (!hasTeethOnly || isForTeeth(suggested, isOlder)) &&
        !(suggested.type === 'procedure-category' && suggested.term === term),
    ),
    providers: providers ?? [],
  };
}
