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
import { useDocumentEvent } from '../useDocumentEvent';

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
  const tell = useDocumentEvent('TAX_DOCUMENTS');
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
    if (!isChecked) return setMissing(true);
    tell(hasConsented ? 'Withdraw consent' : 'Consent');
    showAlert({
      title: hasConsented ? texts.digitalTaxDocModalText : texts.concentTaxModalText,
      message: hasConsented ? texts.digitalTaxDocModalDesc : texts.concentTaxModalDisc,
      buttons: [
        { title: texts.modalCancelButton, cancels: true },
        { title: texts.modalProceedButton, onPress: () => void change(!hasConsented) },
      ],
    });
  };
  const check = (isNow: boolean) => {
    setMissing(false);
    setChecked(isNow);
  };
  const [title, terms, button] = hasConsented
    ? [texts.withdrawConsentTitle, texts.withdrawConsentTerms, texts.withdrawConcentButton1]
    : [texts.consentTitle, texts.consentTerms, texts.consentButton];
  return (
    <>
      {end === 'withdrawn' ? (
        <MessageBanner level="success" onClose={() => setEnd(undefined)}>
          {texts.withdrawalBanner}
        </MessageBanner>
      ) : null}
      {end === 'failed' ? <MessageBanner level="error">{serviceError}</MessageBanner> : null}
      {hasConsented && !isOpen ? (
        <AppButton
          kind="smallLink"
          startsLeft
          title={texts.termsTaxSectionText2}
          onPress={() => setOpen(true)}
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
            <AppButton kind="link" title={texts.withdrawConcentButton2} onPress={() => setOpen(false)} />
          ) : null}
        </Card>
      )}
    </>
  );
}
