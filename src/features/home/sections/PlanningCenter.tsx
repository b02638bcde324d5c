/*
 * Passes the planning center's data from the store to its card, set up for the home.
 */
import { useWindowDimensions } from 'react-native';
import { useSelector } from 'react-redux';
import { PlanningCenterCard } from '@/features/ageIn/parts';
import { getPlanningCenter } from '../partContents';

const PAGE = { capability: 'DASHBOARD', subCapability: 'DASHBOARD' };

export function PlanningCenter() {
  const data = useSelector(getPlanningCenter);
  // Follows rotation and resizing: the picture is named only while the window is wider than it is
  // high.
  const { width, height } = useWindowDimensions();
  return (
    <PlanningCenterCard
      fillsRow
      imageName={width > height ? 'AgeInElderlyCoupleDashboard' : undefined}
      data={data}
      page={PAGE}
      type="dashboard default"
    />
  );
}
