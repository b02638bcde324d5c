import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { Card } from '@/components/cards/Card';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { Label } from '@/components/text/Label';
import { formatDate } from '@/format/formatDate';
import { formatMoney } from '@/format/money';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { useModule } from '@/navigation/useModule';
import { isLater } from '../pay/order';
import { payment } from '../state';

export default function PaymentConfirmation() {
  const texts = useTexts('payments');
  const language = useLanguage();
  const { popToTop } = useModule();
  const paid = useSelector((root: object) => payment.read(root).confirmationData);
  const rows = paid
    ? ([
        [texts.payFor, paid.displayPlanName],
        [texts.payOn, formatDate(paid.currentDate, 'long', { language })],
        [texts.payFrom, paid.paymentMethodDisplayName],
        [texts.confirmationNumber, paid.confirmationNumber],
        [texts.receiptTo, paid.email],
      ] as const)
    : [];
  return (
    <>
      <AppHeader text={texts.center} hideMenu />
      <Screen bottom={<AppButton title={texts.backToPayments} onPress={popToTop} />}>
        <PageState state={paid ? 'shown' : 'empty'} message={texts.noPayments}>
          <AppText variant="title">
            {paid && isLater(paid.currentDate) ? texts.plannedTitle : texts.arrivedTitle}
          </AppText>
          <Card style={{ gap: 10 }}>
            <AppText variant="amount">{formatMoney(paid?.amount)}</AppText>
            {rows.map(([title, value]) =>
              value ? <Label key={title} inLine title={title} value={value} variant="bodyBold" /> : null,
            )}
          </Card>
        </PageState>
      </Screen>
    </>
  );
}
