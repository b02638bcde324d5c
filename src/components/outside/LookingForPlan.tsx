import { useTexts } from '@/member/texts';
import { DualButtons } from '../buttons/DualButtons';
import { Card } from '../cards/Card';
import { AppText } from '../text/AppText';
import { openWebPage } from './openWebPage';
import { PhoneNumber } from './PhoneNumber';

/** For people without a plan, or who want another one. `isAside`: the page has another main topic. */
export function LookingForPlan({ isAside = false }) {
  const texts = useTexts('support');
  return (
    <Card>
      <AppText variant="heading">{texts.lookingForPlanTitle}</AppText>
      <AppText>{texts.lookingForPlanDescription}</AppText>
      <PhoneNumber variant="bodyBold">{texts.lookingForPlanPhoneNumber}</PhoneNumber>
      <DualButtons
        left={{
          kind: isAside ? 'outlined' : 'main',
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
