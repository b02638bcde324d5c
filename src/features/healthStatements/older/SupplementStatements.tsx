import { useTexts } from '@/member/texts';
import { useTrackPress } from '@/member/useTrackPress';
import { useAnswer } from '@/module/useAnswer';
import { useModule } from '@/navigation/useModule';
import { StatementChoice } from '../StatementChoice';
import type { layouts } from '../screens';
import { healthStatements, statementCalls } from '../state';

/** The back end's name for the event, including the space. */
const VIEWED = {
  capability: 'MyHealthStatements',
  subCapability: 'Quarterly_Health statements',
  subSubCapability: 'View_Statements ',
};

/** The plan keeps three years, and this list can't load more rows later. */
const EVERY = { start: 0, end: 36 };

/** Medicare supplement plans send few statements, so the member chooses one by its date. */
export function SupplementStatements() {
  const texts = useTexts('healthStatements');
  const trackPress = useTrackPress();
  const { navigate } = useModule<typeof layouts.legacy>();
  const answered = useAnswer(healthStatements, statementCalls.getHealthStatements, EVERY);
  return (
    <StatementChoice
      title={texts.healthStatement}
      empty={texts.contentNoStatements}
      answered={answered}
      onOpen={data => {
        trackPress(VIEWED, texts.open);
        navigate('healthStatementDetail', { data });
      }}
    />
  );
}
