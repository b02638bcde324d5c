import type { LinkedLayout } from '@/module/FeatureHost';
import { FindCareHost } from './FindCareHost';

/** Finding a doctor who suits the member. */
export default function DoctorMatchContainer({ layout, screen = 'findDoctors' }: LinkedLayout) {
  return <FindCareHost layout={layout} screen={screen} />;
}
