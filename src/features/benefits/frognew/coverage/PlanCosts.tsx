import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { AppText } from '@/components/AppText';
import { Card } from '@/components/Card';
import { UserList } from '@/components/UserList';
import { peopleIn } from '@/features/spending/selectors';
import { formatDate } from '@/format/formatDate';
import { useAnswer } from '@/framework/module/useAnswer';
import { useKeptState } from '@/framework/module/useModule';
import { getMemberContractPlanName } from '@/session/memberFlags';
import { useTexts } from '@/session/texts';
import { useLanguage } from '@/session/useLanguage';
import { benefitCalls } from '../../calls';
import { benefits } from '../../state';
import { PersonCosts } from './PersonCosts';

/** What the member pays before the plan does, and at most, in the year that the benefits are for. */
export function PlanCosts() {
  const texts = useTexts('benefits');
  const language = useLanguage();
  const { isSubscriber } = useSelector(getMemberContractPlanName);
  const [position, choose] = useKeptState('person', 0);
  const list = useAnswer(
    benefits,
    benefitCalls.getBenefitsInitForRelationshipList,
    { language },
    { takesHeld: true },
  );
  const period = usePeriod();

  const people = peopleIn(list.answer, texts.family);
  const offered = isSubscriber ? people : people.slice(0, 1);
  const person = offered[position] ?? offered[0];
  const whose = offered.length > 1 ? '' : person?.value;
  return (
    <Card style={styles.card}>
      <View>
        <AppText variant="heading">{texts.coverageBannerTitle}</AppText>
        <AppText variant="note">{[whose, period].filter(Boolean).join(' · ')}</AppText>
      </View>
      <UserList people={offered} selected={position} onSelect={(_person, index) => choose(index)} />
      {list.state === 'loading' ? null : <PersonCosts person={person} />}
    </Card>
  );
}

/** The days that the benefits are for, once both are known. */
function usePeriod() {
  const { coveragePeriod } = useTexts('benefits');
  const language = useLanguage();
  const { answer } = useAnswer(benefits, benefitCalls.getCoveragePeriod, {}, { takesHeld: true });
  const { effectiveDate, expirationDate } = answer ?? {};
  if (!effectiveDate || !expirationDate) return '';
  const written = (day: string) => formatDate(day, 'medium', { language }) ?? day;
  return coveragePeriod.replace('[from]', written(effectiveDate)).replace('[to]', written(expirationDate));
}

const styles = StyleSheet.create({ card: { gap: 10 } });
