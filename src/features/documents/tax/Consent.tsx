import { useState } from 'react';
import { useStore } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { Card } from '@/components/cards/Card';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { showAlert } from '@/components/feedback/showAlert';
import { CheckBox } from '@/components/form/CheckBox';
import { AppText } from '@/components/text/AppText';
import { myAccount } from '@/member/account';
import { useTexts } from '@/member/texts';
import { ask } from '@/slices/flowMiddleware';
import { useTaxEvents } from './useTaxEvents';

/** The back end knows the question by this name, with its blank. */
const DIALOG = 'Modal_1095B ';

interface ConsentProps {
  hasConsented: boolean;
  /** The plan has it otherwise now. */
  onChanged: () => void;
}

/** The member decides whether the forms come here or by mail. Both ways need a tick and a yes. */
export function Consent({ hasConsented, onChanged }: ConsentProps) {
  const texts = useTexts('taxStatements');
  const { serviceError } = useTexts('general');
  const store = useStore();
  const { count } = useTaxEvents();
  const [isOpen, setOpen] = useState(false);
  const [isChecked, setChecked] = useState(false);
  const [isMissing, setMissing] = useState(false);
  const [end, setEnd] = useState<'withdrawn' | 'failed'>();

  const change = async (optInInd: boolean) => {
    const outcome = await ask(store, myAccount.actions.changeUpdateOptInRequest({ optInInd, type: 'MEC' }));
    setOpen(false);
    setChecked(false);
    if (outcome.ended !== 'succeeded') return setEnd('failed');
    setEnd(optInInd ? undefined : 'withdrawn');
    onChanged();
  };
  const confirm = () => {
    if (hasConsented) count('Withdraw_Consent', 'Yes_Withdraw', texts.withdrawConcentButton1);
    if (!isChecked) return setMissing(true);
    showAlert({
      title: hasConsented ? texts.digitalTaxDocModalText : texts.concentTaxModalText,
      message: hasConsented ? texts.digitalTaxDocModalDesc : texts.concentTaxModalDisc,
      buttons: [
        {
          title: texts.modalCancelButton,
          cancels: true,
          onPress: () => count(DIALOG, 'No_Cancel', texts.modalCancelButton),
        },
        {
          title: texts.modalProceedButton,
          onPress: () => {
            count(DIALOG, 'Yes_Proceed', texts.modalProceedButton);
            void change(!hasConsented);
          },
        },
      ],
    });
  };
  const check = (isNow: boolean) => {
    if (hasConsented) count('Withdraw_Consent', 'Checkbox', texts.withdrawConsentTerms, 'check-box');
    setMissing(false);
    setChecked(isNow);
  };
  const [title, terms, button] = hasConsented
    ? [texts.withdrawConsentTitle, texts.withdrawConsentTerms, texts.withdrawConcentButton1]
    : [texts.consentTitle, texts.consentTerms, texts.consentButton];
  return (
    <>
      {end === 'withdrawn' ? (
        <MessageBanner
          level="success"
          onClose={() => {
            count('Withdraw_confirmation', 'Close');
            setEnd(undefined);
          }}
        >
          {texts.withdrawalBanner}
        </MessageBanner>
      ) : null}
      {end === 'failed' ? <MessageBanner level="error">{serviceError}</MessageBanner> : null}
      {hasConsented && !isOpen ? (
        <AppButton
          kind="smallLink"
          startsLeft
          title={texts.termsTaxSectionText2}
          onPress={() => {
            count('Digital_Request_1095B', 'withdraw_link');
            setOpen(true);
          }}
        />
      ) : (
        <Card style={{ gap: 10 }}>
          <AppText variant="bodyBold">{title}</AppText>
          {hasConsented ? null : <AppText>{texts.consentText}</AppText>}
          <CheckBox
            isChecked={isChecked}
            onChange={check}
            error={isMissing ? texts.termsErrorMessage : undefined}
          >
            {terms}
          </CheckBox>
          <AppButton kind={hasConsented ? 'outlined' : 'main'} title={button} onPress={confirm} />
          {hasConsented ? (
            <AppButton
              kind="link"
              title={texts.withdrawConcentButton2}
              onPress={() => {
                count('Withdraw_Consent', 'No_Cancel', texts.withdrawConcentButton2);
                setOpen(false);
              }}
            />
          ) : null}
        </Card>
      )}
    </>
  );
}
