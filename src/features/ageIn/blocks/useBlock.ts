import { listState } from '@/module/listState';
import { useAnswer } from '@/module/useAnswer';
import { saysSomething } from '@/services/response';
import { ageInModule } from '../state';
import { type AgeInContentCard, dataMapper } from './dataMapper';

const PATHS = {
  postAgeInHeader: 'header',
  medicareMadeEasier: 'made-easier',
  agentAdvisorRequest: 'advisor',
  valuePropositionRequest: 'value-propositions',
  productEnrollmentRequest: 'product-selection',
} as const satisfies Partial<Record<keyof typeof ageInModule.calls, string>>;

/** Some pages have nothing but a name. */
const hasWords = ({ visible, pageTitle, ...words }: AgeInContentCard) => saysSomething(words);

/**
 * The cards in one block of the editors' content. Cards that are switched off stay in the list, so that positions don't
 * change.
 */
export function useBlock(name: keyof typeof PATHS) {
  const { state, answer, retry } = useAnswer(ageInModule, ageInModule.calls[name], {
    doctype: 'jsonObjectPzn',
    contentPath: `medicare/age-in/${PATHS[name]}`,
  });
  const cards = dataMapper(answer?.data);
  const written = cards.filter(hasWords);
  return {
    state: listState(state, answer?.data, written),
    retry,
    cards,
    card: written.find(({ visible }) => visible !== false),
  };
}
