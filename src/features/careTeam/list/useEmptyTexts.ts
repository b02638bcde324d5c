import { useSelector } from 'react-redux';
import { myAccount } from '@/member/account';
import { getCaregiverStatus } from '@/member/plan/contracts';
import { hasPlanEnded } from '@/member/plan/cover';
import { useTexts } from '@/member/texts';

/** Explains how to fill an empty list, for members who may do so. */
export function useEmptyTexts(isOwn: boolean) {
  const { noDoctorsData, noFacilitiesData } = useTexts('careTeam');
  const right = useSelector(
    (root: object) => myAccount.read(root).accountConfigSuccess?.data?.rules?.caregivers ?? 'edit',
  );
  const isCaregiver = useSelector(getCaregiverStatus);
  const hasEnded = useSelector(hasPlanEnded);
  const fills = isOwn && !hasEnded;
  return {
    doctors: fills && right === 'edit' ? noDoctorsData : undefined,
    places: fills && !isCaregiver ? noFacilitiesData : undefined,
  };
}
