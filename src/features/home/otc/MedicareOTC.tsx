/*
 * Shows the cards for the health products allowance on a page of their own, ordered by the number
 * in their ids.
 */
import { useSelector } from 'react-redux';
import { AppHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';
import { useTexts } from '@/member/texts';
import { getOtcCards } from '../partContents';
import { OTCBenefitCard } from './OTCBenefitCard';

/**
 * Compares ids as numbers, so 'card2' comes before 'card10', which sorting as text would reverse.
 * An id without digits goes last.
 */
const numberIn = (id: string) => Number(/\d+/.exec(id)?.[0] ?? Number.POSITIVE_INFINITY);

/** The ways to use the plan's allowance for health products. */
export default function MedicareOTC() {
  const { otcHeader } = useTexts('dashboard');
  const cards = useSelector(getOtcCards);
  return (
    <>
      <AppHeader text={otcHeader || 'OTC Benefits'} />
      <Screen>
        {[...cards]
          .sort((one, other) => numberIn(one.id) - numberIn(other.id))
          .map(card => (
            <OTCBenefitCard key={card.id} {...card} />
          ))}
      </Screen>
    </>
  );
}
