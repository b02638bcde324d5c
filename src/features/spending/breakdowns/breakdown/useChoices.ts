import { useTrackPress } from '@/member/useTrackPress';
import { useKeptState } from '@/navigation/useModule';
import type { SpendingViewRequest } from '@/services/member/accumulators';
import type { Period } from './course';

interface Choices extends Required<Pick<SpendingViewRequest, 'benefitType' | 'networkType'>> {
  period: Period;
  face: 'graph' | 'table';
}

/** Out-of-pocket costs include copays, so they are everything that the member has spent. */
const START: Choices = { benefitType: 'OOP', networkType: 'INN', period: 'year', face: 'graph' };

/** The member's choices for the spending page. Each change is logged. */
export function useChoices() {
  const trackPress = useTrackPress();
  const [choices, keep] = useKeptState('choices', START);
  const tell = (subSubCapability: string) =>
    trackPress({
      capability: 'MY_PLAN',
      subCapability: 'SPENDING_AT_A_GLANCE',
      subSubCapability,
    });
  const choose = (change: Partial<Choices>, event: string) => {
    keep({ ...choices, ...change });
    tell(event);
  };
  return { ...choices, choose, tell };
}
