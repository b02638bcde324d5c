import { useState } from 'react';
import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { Card } from '@/components/cards/Card';
import { PageShape } from '@/components/page/PageShape';
import { PageState } from '@/components/page/PageState';
import { AppText } from '@/components/text/AppText';
import { myAccount } from '@/member/account';
import { knownContacts } from '@/member/account/contacts';
import { getCaregiverStatus } from '@/member/plan/contracts';
import { useTexts } from '@/member/texts';
import { partState } from '@/module/listState';
import { useAnswer } from '@/module/useAnswer';
import { NavigationService } from '@/navigation/NavigationService';
import { ConsentDialog } from './ConsentDialog';
import { TickedButton } from './TickedButton';

/**
 * For members who get their tax forms by mail. Requires a confirmed email address, because otherwise the plan couldn't
 * tell them about new forms. Only the members themselves can confirm it.
 */
export function ConsentOffer({ onConsent }: { onConsent: () => void }) {
  const texts = useTexts('taxStatements');
  const isCaregiver = useSelector(getCaregiverStatus);
  const [isAsking, setAsking] = useState(false);
  const { state, answer, retry } = useAnswer(myAccount, myAccount.calls.getMyAccount, {});
  const contacts = knownContacts(answer?.data?.contacts);
  const email = contacts?.find(({ type }) => type === 'email') ?? { type: 'email' };
  return (
    <Card style={{ gap: 10 }}>
      <AppText variant="bodyBold">{texts.consentTitle}</AppText>
      <AppText>{texts.consentText}</AppText>
      <PageState state={partState(state, contacts)} shape={<PageShape cards={1} isRow />} onRetry={retry}>
        {email.value && email.verified ? (
          <TickedButton
            terms={texts.consentTerms}
            title={texts.consentButton}
            onPress={() => setAsking(true)}
          />
        ) : (
          <>
            <AppText>{texts.consentNeedsEmail}</AppText>
            {isCaregiver ? null : (
              <AppButton
                kind="outlined"
                title={texts.consentAddEmail}
                onPress={() => NavigationService.navigate('emailAndMobileVerification', { data: email })}
              />
            )}
          </>
        )}
      </PageState>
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
