import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { pdm } from '@/features/doctorMatch/state';
import type { LinkedLayout } from '@/module/FeatureHost';
import { FindCareHost } from './FindCareHost';

/** The way to a doctor who suits the member. Whoever comes again is asked anew. */
export default function DoctorMatchContainer({ layout, screen = 'findDoctors' }: LinkedLayout) {
  const dispatch = useDispatch();
  useEffect(() => () => void dispatch(pdm.actions.clearAnswers()), [dispatch]);
  return <FindCareHost layout={layout} screen={screen} />;
}
