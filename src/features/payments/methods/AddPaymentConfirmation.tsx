/*
 * Shows the name of a newly added payment method and, if there is one, its expiry date. It works
 * from its props alone and neither loads nor saves anything.
 */
import { AppButton } from '@/components/buttons/AppButton';
import { Card } from '@/components/cards/Card';
import { AppHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';

interface AddPaymentConfirmationProps {
  paymentMethodDisplayName: string;
  /** Such as "MM/YY", or empty for a bank account. */
  expiration?: string;
}

/** Confirms that a card or account has been saved. */
export default function AddPaymentConfirmation(props: AddPaymentConfirmationProps) {
  // `useReturn` passes both values. For a bank account `expiration` is undefined, which leaves out
  // the note below the name.
  const { paymentMethodDisplayName, expiration } = props;
  const texts = useTexts('payments');
  // A single `pop` is enough to get past the form, because `useReturn` has removed that before it
  // opens this page.
  const { pop } = useModule();
  return (
    <>
      <AppHeader text={texts.center} hideMenu />
      <Screen bottom={<AppButton title={texts.backToPayments} onPress={() => pop()} />}>
        <AppText variant="title">{texts.methodSaved}</AppText>
        <Card>
          <AppText variant="bodyBold">{paymentMethodDisplayName}</AppText>
          {expiration ? (
            <AppText variant="note">{`${texts.paymentMethodExpDt} ${expiration}`}</AppText>
          ) : null}
        </Card>
      </Screen>
    </>
  );
}
