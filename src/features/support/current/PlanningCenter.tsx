import { useWindowDimensions } from 'react-native';
import { useSelector } from 'react-redux';
import { useHasRoom } from '@/components/text/useHasRoom';
import { PlanningCenterCard } from '@/features/ageIn/parts';
import { dashboard } from '@/member/dashboard';
import { useAnswer } from '@/module/useAnswer';
import { supportModule } from '../state';

const CONTENT = { doctype: 'carousalCard', contentType: 'medicareagein' };
const PAGE = { capability: 'DASHBOARD', subCapability: 'SUPPORT' };

export function PlanningCenter() {
  const { width, height } = useWindowDimensions();
  const hasRoom = useHasRoom();
  const { answer } = useAnswer(supportModule, supportModule.calls.getSupportAgeInContent, CONTENT);
  // The home has already loaded this. Requesting it only here would move the numbers below when the answer arrives.
  const known = useSelector((root: object) => dashboard.read(root).AgeInContentSuccess);
  return (
    <PlanningCenterCard
      data={(answer ?? known)?.data?.at(-1)?.body?.child}
      // In low windows, a picture would push the phone numbers out of sight.
      imageName={
        hasRoom ? `ElderlyFriendsToastingWithLemonade${width > height ? 'Landscape' : ''}` : undefined
      }
      page={PAGE}
      type="support"
    />
  );
}
