import { useState } from 'react';
import { LinkRow } from '@/components/buttons/LinkRow';
import { RowCard } from '@/components/cards/Card';
import { LinkOutTerms } from '@/components/outside/LinkOutTerms';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';
import { useTaxEvents } from './useTaxEvents';

/** What the forms are for, on a page of somebody else. */
export function Tip() {
  const texts = useTexts('taxStatements');
  const { tell, count } = useTaxEvents();
  const [isLeaving, setLeaving] = useState(false);
  const accept = () => {
    tell('ACCEPT');
    NavigationService.open('webView', { responseURL: texts.taxStatementURL });
  };
  return (
    <RowCard>
      <LinkRow
        title={texts.taxStatementLinkText}
        note={texts.statementTipInfo}
        onPress={() => {
          tell('TAX STATEMENTS QUICK TIP');
          count('Tax_Statements', 'Marketplace_site', texts.taxStatementLinkText, 'link');
          setLeaving(true);
        }}
      />
      {isLeaving ? <LinkOutTerms onAccept={accept} onClose={() => setLeaving(false)} /> : null}
    </RowCard>
  );
}
