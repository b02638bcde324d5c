import { useState } from 'react';
import { AppButton } from '@/components/buttons/AppButton';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { RadioButtons } from '@/components/form/RadioButtons';
import { useForm } from '@/components/form/useForm';
import { useUnsent } from '@/components/form/useUnsent';
import { AppHeader } from '@/components/page/AppHeader';
import { Inert } from '@/components/page/Inert';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import type { PaymentSource } from '../records';
import { type BankForm, bankChecks, type CardForm, cardChecks } from '../rules/methodForm';
import { BankFields } from './BankFields';
import { CardFields } from './CardFields';
import { useAddMethod } from './useAddMethod';

interface AddPaymentProps {
  contractId: string;
  /** Whoever pays later with the method must agree that it is kept. */
  isForLater?: boolean;
  /** Handed back to the screen that the member came from. */
  source?: PaymentSource;
  paymentScheduleId?: string;
}

const NO_CARD: CardForm = { name: '', number: '', expiry: '', securityCode: '', isKept: false };
const NO_ACCOUNT: BankForm = { accountHolder: '', accountNumber: '', routingNumber: '', isKept: false };

/** What is typed here lives in these fields only, and goes to the card processor alone. */
export default function AddPayment({ isForLater = false, ...cameFrom }: AddPaymentProps) {
  const texts = useTexts('payments');
  const { pop } = useModule();
  const [kind, setKind] = useState<'card' | 'account'>('card');
  const card = useForm(NO_CARD);
  const account = useForm(NO_ACCOUNT);
  const { addCard, addAccount, isSending, problem } = useAddMethod(cameFrom.contractId, chosenId => {
    mayLeave();
    pop({ ...cameFrom, chosenId });
  });
  const isWritten = [...Object.values(card.values), ...Object.values(account.values)].some(Boolean);
  const mayLeave = useUnsent(isSending ? 'sending' : isWritten ? 'written' : 'nothing');

  const submit = async () => {
    if (kind === 'card') {
      if (card.check(cardChecks(texts, isForLater), { every: true })) await addCard(card.values);
    } else if (account.check(bankChecks(texts, true), { every: true })) await addAccount(account.values);
  };
  return (
    <>
      <AppHeader text={texts.addMethod} hideMenu />
      <Screen
        bottom={
          <>
            {problem ? <MessageBanner level="error">{problem}</MessageBanner> : null}
            <AppButton title={texts.add} onPress={submit} />
          </>
        }
      >
        <Inert isInert={isSending} style={{ gap: 15 }}>
          <RadioButtons
            title={texts.methodKind}
            columns={2}
            options={[
              { value: 'card', label: texts.card },
              { value: 'account', label: texts.bankAccount },
            ]}
            selected={kind}
            onSelect={setKind}
          />
          {kind === 'card' ? <CardFields {...card} /> : <BankFields {...account} />}
          <AppText variant="note">{texts.numberNote}</AppText>
        </Inert>
      </Screen>
    </>
  );
}
