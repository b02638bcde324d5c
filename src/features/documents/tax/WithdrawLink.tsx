import { useState } from 'react';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { TextLink } from '../TextLink';
import { ConsentDialog } from './ConsentDialog';
import { useTaxEvents } from './useTaxEvents';

/** A link to get the forms on paper again. */
export function WithdrawLink({ onProceed }: { onProceed: () => void }) {
  const texts = useTexts('taxStatements');
  const { count } = useTaxEvents();
  const [isAsking, setAsking] = useState(false);
  return (
    <>
      <AppText>{texts.termsTaxSectionText3}</AppText>
      <TextLink
        title={texts.termsTaxSectionText2}
        onPress={() => {
          count('Digital_Request_1095B', 'withdraw_link');
          setAsking(true);
        }}
      />
      <AppText variant="note">{texts.termsTaxSectionText4}</AppText>
      {isAsking ? (
        <ConsentDialog
          title={texts.digitalTaxDocModalText}
          message={texts.digitalTaxDocModalDesc}
          onProceed={onProceed}
          onClose={() => setAsking(false)}
        />
      ) : null}
    </>
  );
}
