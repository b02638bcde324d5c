import FileText from 'lucide-react-native/icons/file-text';
import { useEffect } from 'react';
import { LinkRow } from '@/components/buttons/LinkRow';
import { RowCard } from '@/components/cards/Card';
import { DropDownButton } from '@/components/form/DropDownButton';
import { GrowingList } from '@/components/lists/GrowingList';
import { PageState } from '@/components/page/PageState';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { listState } from '@/module/listState';
import { useGrowingAnswer } from '@/module/useGrowingAnswer';
import { useKeptState, useModule } from '@/navigation/useModule';
import { sendEvent } from '@/services/analytics';
import { dateText } from '../dateText';
import type { layouts } from '../screens';
import { healthStatements, statementCalls } from '../state';

const ALL = 'All Years';
const YEARS = 3;

const count = (action: string, label: string) => sendEvent('healthstatements scenario', action, label);

/** The current year and earlier ones. */
const yearsOffered = () =>
  Array.from({ length: YEARS }, (_year, ago) => String(new Date().getFullYear() - ago));

/** The latest statements, or those of one year. */
export function StatementsByYear() {
  const texts = useTexts('healthStatements');
  const { noneFoundMessage } = useTexts('claims');
  const language = useLanguage();
  const { navigate } = useModule<typeof layouts.legacy>();
  const [year, setYear] = useKeptState('year', '');
  const isOneYear = year !== '' && year !== ALL;
  useEffect(() => count('year options', 'showing healthstatements by year selected'), []);
  const { state, answer, retry, asked, shown, grow } = useGrowingAnswer(
    healthStatements,
    statementCalls.getHealthStatements,
    year,
    end => ({ start: 0, end, planYear: isOneYear ? [year] : null, sortOrder: '' }),
  );
  // Leaves out statements without a date, because the member couldn't tell them apart.
  const statements = answer?.data?.filter(({ date }) => date) ?? [];
  return (
    <>
      <DropDownButton
        title={texts.statementYear}
        placeholder={texts.sortBy}
        entries={[
          { label: texts.allYears, value: ALL },
          ...yearsOffered().map(value => ({ label: value, value })),
        ]}
        selected={year}
        onSelect={({ value }) => {
          // Selecting a year and showing its statements are separate events.
          count(' year dates', 'showing healthstatements by year selected');
          count('year dates', 'showing healthstatements by year selected');
          setYear(value);
        }}
      />
      <PageState
        state={listState(state, answer?.data, statements)}
        message={isOneYear ? noneFoundMessage : texts.contentNoStatements}
        onRetry={retry}
      >
        <GrowingList
          key={year}
          items={statements}
          total={answer?.totalNoOfHealthStatements}
          first={shown}
          keyOf={({ guid }) => guid}
          renderRow={statement => (
            <RowCard>
              <LinkRow
                icon={FileText}
                title={dateText(statement.date, language)}
                onPress={() => navigate('healthStatementDetail', { data: statement })}
              />
            </RowCard>
          )}
          onMore={rows => {
            count('loading more healthstatements', 'load 10 more healthstatements');
            grow(rows);
          }}
          busy={asked === 'loading'}
          hasFailed={asked === 'failed'}
        />
      </PageState>
    </>
  );
}
