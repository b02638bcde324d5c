/*
 * Offers the statements of one kind in a drop-down of dates, with a button that opens the selected
 * one. The page above owns the request and passes its answer in, while this card keeps only the id
 * that was chosen. The selected statement is looked up from that id on each render, so it fits the
 * list even after a reload.
 */
import { AppButton } from '@/components/buttons/AppButton';
import { Card } from '@/components/cards/Card';
import { DropDownButton } from '@/components/form/DropDownButton';
import { PageState } from '@/components/page/PageState';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { listState } from '@/module/listState';
import type { Answered } from '@/module/useAnswer';
import { useKeptState } from '@/navigation/useModule';
import type { HealthStatements } from '@/services/member/statements';
import { dateText } from './dateText';

interface StatementChoiceProps {
  title: string;
  /** The text if there are no statements yet. */
  empty: string;
  answered: Answered<HealthStatements>;
  onOpen: (statement: { guid: string }) => void;
}

/** Chooses a statement of one kind by its date, and opens it. */
export function StatementChoice({ title, empty, answered, onOpen }: StatementChoiceProps) {
  const texts = useTexts('healthStatements');
  const language = useLanguage();
  // Stored under the title, so two cards on a page need different titles to keep their choices
  // apart.
  const [chosen, setChosen] = useKeptState(title, '');
  const { state, answer, retry } = answered;
  // Without a date, the member couldn't tell which one it is.
  const statements = answer?.data?.filter(({ date }) => date) ?? [];
  // Falls back to the first statement if nothing has been chosen or the chosen id is no longer
  // listed. With ids 'a' and 'b', a stored 'b' selects 'b' and a stored 'c' selects 'a'.
  const selected = statements.find(({ guid }) => guid === chosen) ?? statements[0];
  return (
    <Card style={{ gap: 10 }}>
      <AppText variant="bodyBold">{title}</AppText>
      <PageState state={listState(state, answer?.data, statements)} message={empty} onRetry={retry}>
        <DropDownButton
          title={texts.date}
          label={`${title},`}
          entries={statements.map(({ guid, date }) => ({
            value: guid,
            label: dateText(date, language),
          }))}
          selected={selected?.guid}
          onSelect={({ value }) => setChosen(value)}
        />
        <AppButton
          kind="outlined"
          title={texts.open}
          label={`${texts.open}, ${title}`}
          onPress={() => selected && onOpen(selected)}
        />
      </PageState>
    </Card>
  );
}
