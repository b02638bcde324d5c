import { AppHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';

export default function UnBoxYourPlan() {
  return (
    <>
      <AppHeader title="unboxYourPlan" />
      <Screen />
    </>
  );
}
