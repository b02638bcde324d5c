import { useState } from 'react';
import { Card } from '@/components/cards/Card';
import { AppModal } from '@/components/feedback/AppModal';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { showAlert } from '@/components/feedback/showAlert';
import { SwitchRow } from '@/components/form/SwitchRow';
import { TermsOfUse } from '@/components/outside/terms/TermsOfUse';
import { useTexts } from '@/member/texts';
import { countAcceptedTerms, countOptIn } from './events';
import type { useOptIn } from './useOptIn';

const TERMS = {
  email: { touType: 'EMAIL_TOU', touText: 'Email' },
  mobile: { touType: 'SMS_TOU', touText: 'SMS' },
} as const;

interface OptInCardProps {
  kind: keyof typeof TERMS;
  contact: { value?: string; verified?: boolean };
  optIn: ReturnType<typeof useOptIn>;
}

/** Consent to paperless letters or text messages. The member must confirm before withdrawing it. */
export function OptInCard({ kind, contact, optIn }: OptInCardProps) {
  const texts = useTexts('myAccount');
  const { yes, no } = useTexts('general');
  const [isReading, setReading] = useState(false);
  const { value = '', verified = false } = contact;
  const { want, save, isWanted, isOn } = optIn;
  const title = kind === 'email' ? texts.paperless : texts.textsToMobile;

  /** If the contact isn't confirmed yet, the choice is saved after its code has been accepted. */
  const choose = async (wish: boolean) => {
    countOptIn(kind);
    want(wish);
    if (verified || !wish) await save(value, wish);
  };
  const stop = () =>
    showAlert({
      title: texts.goingPaperless,
      message: kind === 'email' ? texts.areYouSureWantOPt : texts.endTexts,
      buttons: [
        { title: no, cancels: true },
        { title: yes, onPress: () => void (isOn ? choose(false) : want(false)) },
      ],
    });
  const close = () => setReading(false);
  return (
    <Card>
      <SwitchRow
        title={title}
        note={isWanted && !isOn && !verified ? texts.startsOnceConfirmed : undefined}
        bold
        isOn={isWanted}
        disabled={!optIn.isKnown || optIn.isSending}
        onChange={wish => (wish ? setReading(true) : stop())}
      />
      {optIn.problem ? <MessageBanner level="error">{optIn.problem}</MessageBanner> : null}
      <AppModal isVisible={isReading} label={title} onDismiss={close}>
        <TermsOfUse
          {...TERMS[kind]}
          onAcceptPress={() => {
            countAcceptedTerms();
            close();
            void choose(true);
          }}
          onDeclinePress={() => {
            close();
            if (kind === 'mobile' && value) void choose(false);
          }}
          onDismissPress={close}
        />
      </AppModal>
    </Card>
  );
}
