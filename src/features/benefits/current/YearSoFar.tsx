import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import {
  accumulatorRows,
  amountsFor,
  type CoveredPerson,
  toGo,
  useMember,
} from '@/features/spending/selectors';
import { formatPrice } from '@/format/money';
import { getMedicareStatus } from '@/member/plan/memberFlags';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { useAnswer } from '@/module/useAnswer';
import { fill } from '@/texts/fill';
import { benefitCalls } from '../calls';
import { PRICED_NETWORKS, shareAfterDeductible } from '../prices';
import type { Benefit } from '../records';
import { benefits } from '../state';

interface YearSoFarProps {
  benefit: Benefit;
  person: CoveredPerson | undefined;
}

/**
 * Explains what a benefit's prices mean today, given what this person has already paid this year. Without `person`,
 * this is the member.
 */
export function YearSoFar({ benefit, person }: YearSoFarProps) {
  const texts = useTexts('benefits');
  const language = useLanguage();
  const isMedicare = useSelector(getMedicareStatus);
  const people = useAnswer(
    benefits,
    benefitCalls.getBenefitsInitForRelationshipList,
    { language },
    { takesHeld: true },
  );
  const member = useMember(people.answer);
  const { personNumber: personNum } = person ?? member ?? {};
  const name = person && personNum !== member?.personNumber ? person.value : undefined;
  const question = people.state === 'loading' || !personNum ? undefined : { personNum };
  const { state, answer } = useAnswer(benefits, benefitCalls.getBenefitAccumulatorRequest, question, {
    takesHeld: true,
  });
  if (people.state !== 'loading' && !personNum) return null;
  const { deductible, outOfPocket } = amountsFor(accumulatorRows(answer), {
    isFamily: false,
    networks: PRICED_NETWORKS,
  });
  if (toGo(outOfPocket)?.amount === 0) {
    const { countsTowardMaximum: isCounted } = benefit;
    const words = isCounted
      ? 'maximumPaysThis'
      : isCounted === undefined && !isMedicare
        ? 'maximumReached'
        : 'maximumLeavesOut';
    return <MessageBanner>{name ? fill(texts.yearOf[words], { name }) : texts[words]}</MessageBanner>;
  }
  const after = shareAfterDeductible(benefit);
  const left = toGo(deductible)?.amount;
  const isComing = state === 'loading';
  if (!after || (left === undefined && !isComing)) return null;
  const words = left === 0 ? 'deductibleMet' : 'deductibleFirst';
  const facts = { amount: formatPrice(left), share: after.share ?? texts.shareBelow };
  return (
    // Reserves the space, so that the prices below don't move.
    <View style={isComing && styles.coming} aria-hidden={isComing}>
      <MessageBanner title={after.where}>
        {name ? fill(texts.yearOf[words], { ...facts, name }) : fill(texts[words], facts)}
      </MessageBanner>
    </View>
  );
}

const styles = StyleSheet.create({ coming: { opacity: 0 } });
