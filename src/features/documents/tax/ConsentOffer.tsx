import { useState } from 'react';
import { Card } from '@/components/cards/Card';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { ConsentDialog } from './ConsentDialog';
import { TickedButton } from './TickedButton';

/** For members who get their tax forms by mail. */
export function ConsentOffer({ onConsent }: { onConsent: () => void }) {
  const texts = useTexts('taxStatements');
  const [isAsking, setAsking] = useState(false);
  return (
    <Card style={{ gap: 10 }}>
      <AppText variant="bodyBold">{texts.consentTitle}</AppText>
      <AppText>{texts.consentText}</AppText>
      <TickedButton terms={texts.consentTerms} title={texts.consentButton} onPress={() => setAsking(true)} />
      {isAsking ? (
        <ConsentDialog
          title={texts.concentTaxModalText}
          message={texts.concentTaxModalDisc}
          onProceed={onConsent}
          onClose={() => setAsking(false)}
        />
      ) : null}
    </Card>
  );
}
