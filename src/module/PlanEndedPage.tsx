import { useRoute } from '@react-navigation/native';
import { PlanPhaseNotice } from '@/components/feedback/PlanPhaseNotice';
import { LookingForPlan } from '@/components/outside/LookingForPlan';
import { AppHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { textByKey } from '@/texts/textByKey';

/** Shown instead of what only a paying plan can offer. */
export default function PlanEndedPage() {
  const { name } = useRoute();
  const { planEndedPage } = useTexts('dashboard');
  const { planOver } = useTexts('providerSearch');
  return (
    <>
      <AppHeader text={textByKey(useTexts('appNavigation'), name) || planOver} />
      <Screen tellsPlan>
        <PlanPhaseNotice showsPlans />
        <AppText>{planEndedPage}</AppText>
        <LookingForPlan />
      </Screen>
    </>
  );
}
