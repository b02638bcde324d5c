/*
 * Collects a new card or bank account and hands the resulting payment method to whoever needs it.
 * Both forms are held side by side, so switching between them keeps what was typed in each. On
 * submission the form on display is checked first, then `useAddMethod` has the data validated and
 * saves or holds the method. Only if a method comes back does the page move on, through
 * `older.goOn` if that is given and otherwise through `useReturn`.
 */
import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { RadioButtons } from '@/components/form/RadioButtons';
import { useForm } from '@/components/form/useForm';
import { useFormValue } from '@/components/form/useFormValue';
import { useUnsent } from '@/components/form/useUnsent';
import { AppHeader } from '@/components/page/AppHeader';
import { Inert } from '@/components/page/Inert';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import type { PaymentMethodRecord } from '@/services/member/payments';
import type { MethodSource } from '../records';
import { type BankForm, bankChecks, type CardForm, cardChecks, tidyExpiry } from '../rules/methodForm';
import { getPlanDetail } from '../selectors';
import { useReport } from '../useReport';
import { BankFields } from './BankFields';
import { CardFields } from './CardFields';
import { useAddMethod } from './useAddMethod';
import { useReturn } from './useReturn';

interface AddPaymentProps {
  contractId: string;
  source?: MethodSource;
  /** The scheduled payment that is being changed. */
  paymentScheduleId?: string;
  /** The older pages also accept bank accounts for a single payment, and continue differently. */
  older?: { isBusy: boolean; goOn: (method: PaymentMethodRecord) => void };
}

/**
 * Both boxes start unticked. Together with the empty strings this makes a fresh form count as not
 * written, because every initial value is falsy.
 */
const NOT_KEPT = { isKept: false, isPreferred: false };
const NO_CARD: CardForm = { name: '', number: '', expiry: '', securityCode: '', ...NOT_KEPT };
const NO_ACCOUNT: BankForm = { accountHolder: '', accountNumber: '', routingNumber: '', ...NOT_KEPT };

/** The data typed here is only in these fields, and is only sent to the card processor. */
export default function AddPayment({ source = 'makeaPayment', older, ...cameFrom }: AddPaymentProps) {
  const texts = useTexts('payments');
  const { cancel } = useTexts('general');
  const { pop } = useModule();
  const report = useReport('PAYMENT_ADD_PYMT_METHOD');
  const rules = useSelector((root: object) =>
    getPlanDetail(root, cameFrom.contractId),
  )?.paymentAllowedRulesList;
  // If the plan doesn't accept cards, the member might only find out when the payment is due, so cards aren't offered.
  const takesCards = rules?.includes('CARD') ?? true;
  const [chosen, setKind] = useFormValue<'card' | 'account'>('kind', 'card');
  // Without cards the choice is overridden, not changed: `chosen` may still be 'card'. Fields,
  // checks and submission must therefore go by `kind`.
  const kind = takesCards ? chosen : 'account';
  // `source` is passed separately because it was taken out of `cameFrom` to give it a default.
  const goBack = useReturn({ source, ...cameFrom });
  const isForLater = source === 'setupAutopay' || source === 'paymentSettings';
  // Without `older`, accounts are saved whatever the source. With `older` and the source
  // 'makeaPayment' this is false, so an account can be held for a single payment and its form asks
  // for no consent.
  const keepsAccounts = isForLater || !older;
  const checks = {
    card: cardChecks(texts, { asksConsent: isForLater }),
    account: bankChecks(texts, { asksConsent: keepsAccounts }),
  };
  const card = useForm(NO_CARD, checks.card);
  const account = useForm(NO_ACCOUNT, checks.account);
  const { contractId } = cameFrom;
  const adding = useAddMethod({ contractId, keepsAccounts, keepsOthers: Boolean(older) });
  // The older pages may send a request of their own once the method exists, so the form stays
  // inert until that has ended too.
  const isSending = adding.isSending || (older?.isBusy ?? false);
  // Looks at both forms, including the one that isn't on display, and a ticked box counts as well.
  // While something is being sent, 'sending' takes precedence over 'written'.
  const isWritten = [...Object.values(card.values), ...Object.values(account.values)].some(Boolean);
  const mayLeave = useUnsent(isSending ? 'sending' : isWritten ? 'written' : 'nothing');

  const add = () => {
    // A failed check gives a falsy result, so nothing reaches the card processor and `submit`
    // stops at its `!method` test.
    if (kind === 'card') return card.check(checks.card, { every: true }) && adding.addCard(card.values);
    return account.check(checks.account, { every: true }) && adding.addAccount(account.values);
  };
  const submit = async () => {
    const method = await add();
    if (!method) return;
    // Has to come before any navigation, because the fields still hold what was typed and the page
    // would count as written.
    mayLeave();
    if (older) older.goOn(method);
    else goBack(method, kind === 'card' ? tidyExpiry(card.values.expiry) : undefined);
  };
  const giveUp = () => {
    report('CANCEL_ADDING_PYMT_METHOD', cancel);
    pop();
  };
  return (
    <>
      <AppHeader text={texts.addMethod} hideMenu />
      <Screen
        bottom={
          <>
            {adding.problem ? <MessageBanner level="error">{adding.problem}</MessageBanner> : null}
            <AppButton title={texts.add} onPress={submit} />
            <AppButton kind="outlined" title={cancel} onPress={giveUp} />
          </>
        }
      >
        <Inert isInert={isSending} style={{ gap: 15 }}>
          {takesCards ? (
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
          ) : null}
          {kind === 'card' ? (
            <CardFields {...card} forgetsCode={Boolean(older)} />
          ) : (
            <BankFields {...account} />
          )}
          <AppText variant="note">{texts.numberNote}</AppText>
        </Inert>
      </Screen>
    </>
  );
}
