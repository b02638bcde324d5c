import { AppHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';

export default function AccountSetup() {
  return (
    <>
      <AppHeader title="unboxYourPlan" />
      <Screen />
    </>
  );
}
