import { AppHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';

export default function Questionary() {
  return (
    <>
      <AppHeader title="unboxYourPlan" />
      <Screen />
    </>
  );
}
