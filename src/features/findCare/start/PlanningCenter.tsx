import { useWindowDimensions } from 'react-native';
import { PlanningCenterCard } from '@/features/ageIn/parts';
import { myAccount } from '@/member/account';
import { useAnswer } from '@/module/useAnswer';

const CONTENT = { doctype: 'carousalCard', contentType: 'medicareagein' };
const PAGE = { capability: 'FIND_CARE', subCapability: 'FIND_CARE_SEARCH' };

export function PlanningCenter() {
  const { width, height } = useWindowDimensions();
  const { answer } = useAnswer(myAccount, myAccount.calls.getAccountAgeInContent, CONTENT, {
    takesHeld: true,
  });
  return (
    <PlanningCenterCard
      data={answer?.data?.at(-1)?.body?.child}
      imageName={`ElderlyFriendsToastingWithLemonade${width > height ? 'Landscape' : ''}`}
      page={PAGE}
      type="find care dashboard"
    />
  );
}
