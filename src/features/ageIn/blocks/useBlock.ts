import { useAnswer } from '@/module/useAnswer';
import { ageInModule } from '../state';
import { dataMapper } from './dataMapper';

const PATHS = {
  postAgeInHeader: 'header',
  medicareMadeEasier: 'made-easier',
  agentAdvisorRequest: 'advisor',
  valuePropositionRequest: 'value-propositions',
  productEnrollmentRequest: 'product-selection',
} as const satisfies Partial<Record<keyof typeof ageInModule.calls, string>>;

/** The cards of one block that the plan's editors write. Those that are switched off keep their place. */
export function useBlock(name: keyof typeof PATHS) {
  const { state, answer, retry } = useAnswer(ageInModule, ageInModule.calls[name], {
    doctype: 'jsonObjectPzn',
    contentPath: `medicare/age-in/${PATHS[name]}`,
  });
  const cards = dataMapper(answer?.data);
  return { state, retry, cards, card: cards.find(({ visible }) => visible !== false) };
}
