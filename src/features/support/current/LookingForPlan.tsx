import { DualButtons } from '@/components/buttons/DualButtons';
import { Card } from '@/components/cards/Card';
import { openWebPage } from '@/components/outside/openWebPage';
import { PhoneNumber } from '@/components/outside/PhoneNumber';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';

/** For whoever has no plan yet, or wants another one. */
export function LookingForPlan() {
  const texts = useTexts('support');
  return (
    <Card>
      <AppText variant="heading">{texts.lookingForPlanTitle}</AppText>
      <AppText>{texts.lookingForPlanDescription}</AppText>
      <PhoneNumber variant="bodyBold">{texts.lookingForPlanPhoneNumber}</PhoneNumber>
      <DualButtons
        left={{
          kind: 'main',
          title: texts.lookingForPlanButtonOneLabel,
          onPress: () => openWebPage(texts.lookingForPlanButtonOneLink),
        }}
        right={{
          kind: 'outlined',
          title: texts.lookingForPlanButtonTwoLabel,
          onPress: () => openWebPage(texts.lookingForPlanButtonTwoLink),
        }}
      />
    </Card>
  );
}
