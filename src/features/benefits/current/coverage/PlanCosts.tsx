import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/cards/Card';
import { UserList } from '@/components/form/UserList';
import { AppText } from '@/components/text/AppText';
import { usePerson } from '@/features/spending/selectors';
import { formatDate } from '@/format/formatDate';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { useAnswer } from '@/module/useAnswer';
import { fill } from '@/texts/fill';
import { benefitCalls } from '../../calls';
import { benefits } from '../../state';
import { PersonCosts, usePersonCosts } from './PersonCosts';

/** Loads what the member pays. Starts as soon as the page opens, so that it arrives together with the benefits. */
export function usePlanCosts() {
  const language = useLanguage();
  const list = useAnswer(
    benefits,
    benefitCalls.getBenefitsInitForRelationshipList,
    { language },
    { takesHeld: true },
  );
  const whose = usePerson(list.answer);
  const costs = usePersonCosts(list.state === 'shown' ? whose : undefined);
  const chosen = whose.isFamily === false ? whose.person : undefined;
  return {
    whose,
    chosen,
    // Without the people, nobody could tell whose limits these are.
    costs: list.state === 'shown' ? costs : { ...list, answer: null },
    period: usePeriod(),
  };
}

/** The deductible and the out-of-pocket maximum for the year of these benefits. */
export function PlanCosts({ whose, costs, period }: ReturnType<typeof usePlanCosts>) {
  const texts = useTexts('benefits');
  const { people, position, choose } = whose;
  const nameOfOnlyOne = people.length === 1 ? people[0]?.value : '';
  return (
    <Card style={styles.card}>
      <View>
        <AppText variant="heading">{texts.coverageBannerTitle}</AppText>
        <AppText variant="note">{[nameOfOnlyOne, period].filter(Boolean).join(' · ') || ' '}</AppText>
      </View>
      <UserList people={people} selected={position} onSelect={(_person, index) => choose(index)} />
      <PersonCosts reading={costs} isFamily={whose.isFamily} />
    </Card>
  );
}

/** The dates for which the benefits are valid, once both are known. */
function usePeriod() {
  const { coveragePeriod } = useTexts('benefits');
  const language = useLanguage();
  const { answer } = useAnswer(benefits, benefitCalls.getCoveragePeriod, {}, { takesHeld: true });
  const { effectiveDate, expirationDate } = answer ?? {};
  if (!effectiveDate || !expirationDate) return '';
  const written = (day: string) => formatDate(day, 'medium', { language }) ?? day;
  return fill(coveragePeriod, { from: written(effectiveDate), to: written(expirationDate) });
}

const styles = StyleSheet.create({ card: { gap: 10 } });
