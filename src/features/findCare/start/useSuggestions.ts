import { useSelector } from 'react-redux';
import { getEpsValue, getNetworkCodes } from '@/care/selectors';
import { choiceCalls } from '@/care/slice/choiceCalls';
import { myCareTeam } from '@/care/state';
import { useLanguage } from '@/member/useLanguage';
import { type Read, useAnswer } from '@/module/useAnswer';
import type { Suggestions } from '@/services/member/findCareChoices';
import type { Slice } from '@/slices/makeSlice';

const FEWEST_LETTERS = 3;

const care: Slice = myCareTeam;
const callOf = (tellsCosts: boolean): Read =>
  tellsCosts ? choiceCalls.getEpsPredictiveSearch : choiceCalls.getPredictiveSearch;

/** What the typed text may mean: nothing before the third letter, and never the answer to an older text. */
export function useSuggestions(typed: string) {
  const language = useLanguage();
  const tellsCosts = useSelector(getEpsValue);
  const networks = useSelector(getNetworkCodes) ?? '';
  const position = useSelector((root: object) => myCareTeam.read(root).currentLocation);
  const term = typed.trim();
  const isAsked = term.length >= FEWEST_LETTERS;
  const { state, answer, retry } = useAnswer(
    care,
    callOf(tellsCosts),
    isAsked
      ? {
          language,
          distance: 20,
          latitude: position?.latitude ?? '',
          longitude: position?.longitude ?? '',
          plan: '',
          networks,
          term,
          type: 'All',
        }
      : undefined,
  );
  const { terms, providers } = (answer ?? {}) as Suggestions;
  return { isAsked, state, retry, terms: terms ?? [], providers: providers ?? [] };
}
