import { useState } from 'react';
import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { AppModal } from '@/components/feedback/AppModal';
import { AppText } from '@/components/text/AppText';
import { getCurrentSelectedContract } from '@/member/plan/contracts';
import { hasPlanEnded } from '@/member/plan/cover';
import { getMedicareStatus } from '@/member/plan/memberFlags';
import { getDashboardConfig } from '@/member/plan/memberInfo';
import { isUnder65 } from '@/member/plan/planRules';
import { useTexts } from '@/member/texts';
import { useTrackPress } from '@/member/useTrackPress';

const PRESS = {
  capability: 'Benefits & Coverage',
  subCapability: 'My_Plan_Native',
  subSubCapability: 'Need_to_Cancel_Your_Plan?',
};

/** Explains how members cancel a plan that they bought themselves. */
export function CancelPlan() {
  const { cancelPlan, cancelPlanSteps } = useTexts('benefits');
  const { close } = useTexts('general');
  const trackPress = useTrackPress();
  const contract = useSelector(getCurrentSelectedContract);
  const isMedicare = useSelector(getMedicareStatus);
  const isPellar = useSelector((root: object) => getDashboardConfig(root)?.tenantId === 'pellar');
  const hasEnded = useSelector(hasPlanEnded);
  const [isOpen, setOpen] = useState(false);
  if (!contract || !isUnder65(contract) || hasEnded) return null;

  const open = () => {
    setOpen(true);
    trackPress(PRESS, cancelPlan, {
      link_type: 'medc button',
      medc_platform: isPellar ? 'pellar' : isMedicare ? 'medicare' : (contract.app ?? ''),
    });
  };
  const dismiss = () => setOpen(false);
  return (
    <>
      <AppButton kind="link" title={cancelPlan} onPress={open} />
      <AppModal
        isVisible={isOpen}
        title={cancelPlan}
        onDismiss={dismiss}
        buttons={[{ title: close, onPress: dismiss }]}
      >
        {cancelPlanSteps.split('\n').map(step => (
          <AppText key={step}>{step}</AppText>
        ))}
      </AppModal>
    </>
  );
}
