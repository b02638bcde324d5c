import { AppHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';
import { useTexts } from '@/member/texts';
import { PastPayments } from '../center/PastPayments';
import { Bills } from './Bills';

export default function PaymentHistory() {
  const { paymentHistory } = useTexts('payments');
  return (
    <>
      <AppHeader text={paymentHistory} hideMenu />
      <Screen>
        <Bills />
        <PastPayments />
      </Screen>
    </>
  );
}
