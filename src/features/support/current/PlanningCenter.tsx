import { useWindowDimensions } from 'react-native';
import { useSelector } from 'react-redux';
import { PlanningCenterCard } from '@/features/ageIn/parts';
import { dashboard } from '@/member/dashboard';
import { useAnswer } from '@/module/useAnswer';
import { supportModule } from '../state';

const CONTENT = { doctype: 'carousalCard', contentType: 'medicareagein' };
const PAGE = { capability: 'DASHBOARD', subCapability: 'SUPPORT' };

export function PlanningCenter() {
  const { width, height } = useWindowDimensions();
  const { answer } = useAnswer(supportModule, supportModule.calls.getSupportAgeInContent, CONTENT);
  // The home has asked the same: so the numbers below don't move when the answer comes.
  const known = useSelector((root: object) => dashboard.read(root).AgeInContentSuccess);
  return (
    <PlanningCenterCard
      data={(answer ?? known)?.data?.at(-1)?.body?.child}
      imageName={`ElderlyFriendsToastingWithLemonade${width > height ? 'Landscape' : ''}`}
      page={PAGE}
      type="support"
    />
  );
}
