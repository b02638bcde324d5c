import { useDispatch } from 'react-redux';
import { writtenRecordTime } from '@/services/recordTime';
import { ageInModule } from './state';

/** Logs what the member did on this page of the planning center, such as `record('SHOP_PLANS')`. */
export function useRecordStep(subCapability: string, { isTimed = true } = {}) {
  const dispatch = useDispatch();
  return (subSubCapability: string) =>
    dispatch(
      ageInModule.actions.postAgeInRecordEventRequest({
        capability: 'MEDICARE_PLANNING_CENTER',
        subCapability,
        subSubCapability,
        eventRecordTimestamp: isTimed ? writtenRecordTime() : undefined,
      }),
    );
}
