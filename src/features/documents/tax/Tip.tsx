import { Card } from '@/components/cards/Card';
import { openWebPage } from '@/components/outside/openWebPage';
import { useLeaveApp } from '@/components/outside/useLeaveApp';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { TextLink } from '../TextLink';
import { useTaxEvents } from './useTaxEvents';

/** A link to an external page that explains the forms. */
export function Tip() {
  const texts = useTexts('taxStatements');
  const { tell, count } = useTaxEvents();
  const { leave, terms } = useLeaveApp((address: string) => {
    tell('ACCEPT');
    openWebPage(address);
  });
  return (
    <Card style={{ gap: 10 }}>
      <AppText variant="bodyBold">{texts.statementTip}</AppText>
      <AppText>{texts.statementTipInfo}</AppText>
      <TextLink
        endsCard
        title={texts.taxStatementLinkText}
        onPress={() => {
          tell('TAX STATEMENTS QUICK TIP');
          count('Tax_Statements', 'Marketplace_site', texts.taxStatementLinkText, 'link');
          leave(texts.taxStatementURL);
        }}
      />
      {terms}
    </Card>
  );
}
