import { StyleSheet, View } from 'react-native';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { accumulatorRows, amountsFor, toGo, useMember } from '@/features/spending/selectors';
import { formatPrice } from '@/format/money';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { useAnswer } from '@/module/useAnswer';
import { fill } from '@/texts/fill';
import { benefitCalls } from '../calls';
import { PRICED_NETWORKS } from '../prices';
import { benefits } from '../state';

interface DeductibleFirstProps {
  /** Where the deductible comes first. */
  where: string;
  /** What the member pays then, such as "20%". */
  share?: string;
}

/** What "after deductible" means for the member today. */
export function DeductibleFirst({ where, share }: DeductibleFirstProps) {
  const texts = useTexts('benefits');
  const language = useLanguage();
  const people = useAnswer(
    benefits,
    benefitCalls.getBenefitsInitForRelationshipList,
    { language },
    { takesHeld: true },
  );
  const { personNumber: personNum } = useMember(people.answer);
  const question = people.state === 'loading' ? undefined : { personNum };
  const { state, answer } = useAnswer(benefits, benefitCalls.getBenefitAccumulatorRequest, question, {
    takesHeld: true,
  });
  const { deductible } = amountsFor(accumulatorRows(answer), { isFamily: false, networks: PRICED_NETWORKS });
  const left = toGo(deductible)?.amount;
  const isComing = state === 'loading';
  if (left === undefined && !isComing) return null;
  const words = left === 0 ? texts.deductibleMet : texts.deductibleFirst;
  return (
    // The prices below stay where they are when it comes.
    <View style={isComing && styles.coming} aria-hidden={isComing}>
      <MessageBanner title={where}>
        {fill(words, { amount: formatPrice(left), share: share ?? texts.shareBelow })}
      </MessageBanner>
    </View>
  );
}

const styles = StyleSheet.create({ coming: { opacity: 0 } });
