/*
 * Greets the person by name, then says which plan is open. The plan's line is built once and goes
 * to one of two places: under the greeting or, for a helper, into ActingFor.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { PlanPhaseNotice } from '@/components/feedback/PlanPhaseNotice';
import { WordsLeft } from '@/components/form/WordsLeft';
import { AppText } from '@/components/text/AppText';
import { getCaregiverStatus, getCurrentSelectedContract } from '@/member/plan/contracts';
import { getOwnName } from '@/member/plan/memberInfo';
import { useTexts } from '@/member/texts';
import { fill } from '@/texts/fill';
import { ActingFor } from './ActingFor';

export function Greeting({ hello }: { hello?: string }) {
  const texts = useTexts('dashboard');
  const name = useSelector(getOwnName);
  const { planName, hccId } = useSelector(getCurrentSelectedContract) ?? {};
  const isHelper = useSelector(getCaregiverStatus);
  // Missing parts are dropped before joining, so a plan without an ID gives just its name. With
  // neither, the result is an empty string, which hides the note below.
  const plan = [planName, hccId && fill(texts.memberId, { id: hccId })].filter(Boolean).join(' · ');
  return (
    <View style={styles.greeting}>
      <View>
        <AppText variant="title">{[hello ?? texts.hello, name].filter(Boolean).join(', ')}</AppText>
        {plan && !isHelper ? <AppText variant="note">{plan}</AppText> : null}
      </View>
      {isHelper ? <ActingFor plan={plan} /> : null}
      <PlanPhaseNotice />
      <WordsLeft />
    </View>
  );
}

const styles = StyleSheet.create({ greeting: { gap: 15 } });
