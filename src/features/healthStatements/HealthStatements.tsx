import { AppHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { useAnswer } from '@/module/useAnswer';
import { useModule } from '@/navigation/useModule';
import { StatementChoice } from './StatementChoice';
import type { layouts } from './screens';
import { healthStatements, statementCalls } from './state';

/** The plan keeps three years. */
const ALL = { start: 0, end: 36, planYear: null, sortOrder: 'asc', sortType: 'service' };

/** Which month or year the member wants to see. */
export default function HealthStatements() {
  const texts = useTexts('healthStatements');
  const { navigate } = useModule<typeof layouts.frognew>();
  const monthly = useAnswer(healthStatements, statementCalls.getHealthStatements, ALL);
  const annual = useAnswer(healthStatements, statementCalls.getYearlyHealthStatements, {
    ...ALL,
    statementType: 'annual',
  });
  return (
    <>
      <AppHeader title="healthStatements" hideMenu />
      <Screen>
        <AppText>{texts.intro}</AppText>
        <StatementChoice
          title={texts.monthly}
          answered={monthly}
          onOpen={data => navigate('healthStatementDetail', { data, type: 'monthly' })}
        />
        <StatementChoice
          title={texts.annual}
          answered={annual}
          onOpen={data => navigate('healthStatementDetail', { data, type: 'annual' })}
        />
      </Screen>
    </>
  );
}
