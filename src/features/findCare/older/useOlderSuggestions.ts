/*
 * Turns what the member types into suggested terms and providers. Two requests depend on each
 * other: the configuration supplies the address for the suggestions, and these are asked for once
 * the term is long enough and typing has paused. The state and retry that are returned belong to
 * whichever of the two is holding things up.
 */
import { useSelector } from 'react-redux';
import { getPosition } from '@/care/place/getPosition';
import { partState } from '@/module/listState';
import { useAnswer } from '@/module/useAnswer';
import { useHasRested } from '@/module/useHasRested';
import type { Suggestions } from '@/services/member/findCareChoices';
import { FEWEST_LETTERS } from '../start/useSuggestions';
import { displayData } from './lists';
import { provider, searchdata } from './search/state';

/** `useSuggestions` for the older platform, whose configuration says where to search. */
export function useOlderSuggestions(typed: string) {
  const { networkCodeList: networks, searchRange: distance } = useSelector(provider.read);
  const setUp = useAnswer(provider, provider.calls.sendConfigTypeRequest, {}, { takesHeld: true });
  // Without a position, both coordinates are 0.
  const { latitude = 0, longitude = 0 } = useSelector(getPosition) ?? {};
  const lastSetUp = useSelector(searchdata.read).data;
  // While this hook has no configuration of its own, the one last stored in `searchdata` serves.
  const url = (setUp.answer ?? lastSetUp)?.smartSearch?.smartSearchSuggestions;
  const term = typed.trim();
  const isAsked = term.length >= FEWEST_LETTERS;
  const hasRested = useHasRested(term);
  // Undefined means that there is nothing to ask yet. `isAsked` is already true while the typing
  // pause is awaited.
  const { state, answer, retry } = useAnswer(
    provider,
    provider.calls.getSmartSearch,
    isAsked && hasRested && url
      ? { url, distance, latitude, longitude, plan: '', networks: [...networks], term }
      : undefined,
  );
  const { terms, providers } = (answer ?? {}) as Suggestions;
  const all = terms ?? [];
  // Terms of a type other than these three are dropped.
  const shown = displayData(
    providers ?? [],
    all.filter(({ type }) => type === 'specialty' || type === 'type'),
    all.filter(({ type }) => type === 'condition'),
  );
  return {
    isAsked,
    // Without the configuration, no search is possible, so its state counts.
    state: url ? partState(state, terms ?? providers) : setUp.state,
    retry: url ? retry : setUp.retry,
    term,
    terms: [...shown.specialitiesList, ...shown.conditionsList],
    providers: shown.providerList,
  };
}
