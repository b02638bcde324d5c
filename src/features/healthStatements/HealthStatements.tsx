import { AppButton } from '@/components/buttons/AppButton';
import { Card } from '@/components/cards/Card';
import { DropDownButton } from '@/components/form/DropDownButton';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { formatDate } from '@/format/formatDate';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { listState } from '@/module/listState';
import { type Answered, useAnswer } from '@/module/useAnswer';
import { useKeptState, useModule } from '@/navigation/useModule';
import type { HealthStatements as Statements } from '@/services/member/statements';
import type { layouts } from './screens';
import { healthStatements, statementCalls } from './state';

/** The plan keeps three years. */
const ALL = { start: 0, end: 36, planYear: null, sortOrder: 'asc', sortType: 'service' };

interface PeriodProps {
  title: string;
  type: 'monthly' | 'annual';
  answered: Answered<Statements>;
}

/** The statements of one kind, and the way to open the chosen one. */
function Period({ title, type, answered }: PeriodProps) {
  const texts = useTexts('healthStatements');
  const language = useLanguage();
  const { navigate } = useModule<typeof layouts.frognew>();
  const [chosen, setChosen] = useKeptState(type, '');
  const { state, answer, retry } = answered;
  const statements = answer?.data;
  const selected = statements?.find(({ guid }) => guid === chosen) ?? statements?.[0];
  return (
    <Card style={{ gap: 10 }}>
      <AppText variant="bodyBold">{title}</AppText>
      <PageState state={listState(state, statements)} message={texts.contentNoStatements} onRetry={retry}>
        <DropDownButton
          title={texts.date}
          label={`${title},`}
          entries={(statements ?? []).map(({ guid, date }) => ({
            value: guid,
            label: formatDate(date, 'long', { language }) ?? date,
          }))}
          selected={selected?.guid}
          onSelect={({ value }) => setChosen(value)}
        />
        <AppButton
          kind="outlined"
          title={texts.open}
          label={`${texts.open}, ${title}`}
          onPress={() => selected && navigate('healthStatementDetail', { data: selected, type })}
        />
      </PageState>
    </Card>
  );
}

/** Which month or year the member wants to see. */
export default function HealthStatements() {
  const texts = useTexts('healthStatements');
  const monthly = useAnswer(healthStatements, statementCalls.getHealthStatements, ALL);
  const annual = useAnswer(healthStatements, statementCalls.getYearlyHealthStatements, {
    ...ALL,
    statementType: 'annual',
  });
  return (
    <>
      <AppHeader title="healthStatements" />
      <Screen>
        <AppText>{texts.intro}</AppText>
        <Period title={texts.monthly} type="monthly" answered={monthly} />
        <Period title={texts.annual} type="annual" answered={annual} />
      </Screen>
    </>
  );
}
