import { AppButton } from '@/components/buttons/AppButton';
import { Card } from '@/components/cards/Card';
import { AppHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';

interface AddPaymentConfirmationProps {
  paymentMethodDisplayName: string;
  /** "MM/YY"; empty for a bank account. */
  expiration?: string;
}

/** A card or an account was saved. */
export default function AddPaymentConfirmation(props: AddPaymentConfirmationProps) {
  const { paymentMethodDisplayName, expiration } = props;
  const texts = useTexts('payments');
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
