import { useState } from 'react';
import { AppButton } from '@/components/buttons/AppButton';
import { Card } from '@/components/cards/Card';
import { CheckBox } from '@/components/form/CheckBox';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { HtmlViewer } from '@/components/text/HtmlViewer';
import { writeNumber } from '@/member/account/contacts';
import { useTexts } from '@/member/texts';
import { useHardwareBack } from '@/native/input/useHardwareBack';
import { fill } from '@/texts/fill';
import { useHeaderBack } from '../host/HeaderBack';
import { SavingTrouble } from './SavingTrouble';
import type { Consents } from './useConsents';
import type { Wording } from './wordings';

/** The text of each consent in the plan's words, with the address or number that it applies to. */
export function ConsentStep({ consents }: { consents: Consents }) {
  const texts = useTexts('myAccount');
  const { back } = useTexts('general');
  const [isAgreed, setAgreed] = useState(false);
  const [isMissing, setMissing] = useState(false);
  const { wordings, sending, save } = consents;
  const isBusy = consents.isBusy || sending.isResting;
  const goBack = () => consents.setReading(false);
  useHeaderBack(goBack, !isBusy);
  useHardwareBack(() => {
    goBack();
    return true;
  }, !isBusy);
  const headingOf = ({ key, value }: Wording) => {
    if (key === 'paperless') return fill(texts.emailConsentFor, { address: value });
    return value ? fill(texts.phoneConsentFor, { number: writeNumber(value) }) : '';
  };
  const isPartners = ({ key }: Wording) => key === 'partnerEmail';
  const title = [
    wordings.every(isPartners) ? '' : texts.standardConsentTitle,
    wordings.some(isPartners) ? texts.zerozuzConsentTitle : '',
  ];
  return (
    <Screen
      bottom={
        <>
          <SavingTrouble consents={consents} />
          {sending.state === 'unknown' ? null : (
            <AppButton
              title={texts.agreeAndSave}
              busy={isBusy}
              onPress={() => (isAgreed ? save() : setMissing(true))}
            />
          )}
          <AppButton kind="outlined" title={back} disabled={isBusy} onPress={goBack} />
        </>
      }
    >
      <AppText variant="title">{title.filter(Boolean).join(' & ')}</AppText>
      <AppText>{texts.contactPreferencesDesc}</AppText>
      {wordings.map(wording => (
        <Card key={wording.key}>
          {headingOf(wording) ? <AppText variant="bodyBold">{headingOf(wording)}</AppText> : null}
          <HtmlViewer value={wording.html} />
        </Card>
      ))}
      <CheckBox
        isChecked={isAgreed}
        onChange={setAgreed}
        error={isMissing && !isAgreed ? texts.agreementMissing : undefined}
        disabled={isBusy}
      >
        {texts.agreement}
      </CheckBox>
    </Screen>
  );
}
