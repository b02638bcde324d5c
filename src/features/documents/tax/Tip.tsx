import { useState } from 'react';
import { Card } from '@/components/cards/Card';
import { LinkOutTerms } from '@/components/outside/LinkOutTerms';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';
import { TextLink } from '../TextLink';
import { useTaxEvents } from './useTaxEvents';

/** What the forms are for, on a page of somebody else. */
export function Tip() {
  const texts = useTexts('taxStatements');
  const { tell, count } = useTaxEvents();
  const [isLeaving, setLeaving] = useState(false);
  const accept = () => {
    tell('ACCEPT');
    NavigationService.navigate('webView', { responseURL: texts.taxStatementURL });
  };
  return (
    <Card style={{ gap: 10 }}>
      <AppText variant="bodyBold">{texts.statementTip}</AppText>
      <AppText>{texts.statementTipInfo}</AppText>
      <TextLink
        title={texts.taxStatementLinkText}
        onPress={() => {
          tell('TAX STATEMENTS QUICK TIP');
          count('Tax_Statements', 'Marketplace_site', texts.taxStatementLinkText, 'link');
          setLeaving(true);
        }}
      />
      {isLeaving ? <LinkOutTerms onAccept={accept} onClose={() => setLeaving(false)} /> : null}
    </Card>
  );
}
