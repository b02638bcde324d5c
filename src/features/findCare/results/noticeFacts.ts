import {
  DENTAL_CARE,
  EMERGENCY_ROOMS,
  FACILITIES,
  MENTAL_HEALTH,
  PHARMACIES,
  PRIMARY_CARE,
  URGENT_CARE,
} from '@/care/kinds/codes';
import { careCenterFor } from '@/care/partner/careCenterFor';
import { getFindCareFlags, getIsPpnEligible } from '@/care/selectors';
import { myCareTeam } from '@/care/state';
import { getOrvStatus } from '@/member/plan/contracts';
import { hasPlanEnded } from '@/member/plan/cover';
import { getMemberContractPlanName } from '@/member/plan/memberFlags';

const SEEN_BY_VIDEO = [PRIMARY_CARE, URGENT_CARE, MENTAL_HEALTH, 'MHP'];
/** Mental health and addiction care, in general or specific kinds. */
const IN_CRISIS = [MENTAL_HEALTH, 'MHP', 'MHF', 'ATF'];
const URGENT_CARE_NAME = 'Urgent Care Centers/Walk-In Clinics';

/** The facts that determine the notices above a list: what is searched for, and the member's plan. */
export function getNoticeFacts(root: object) {
  const { ChangeSelectedProviderType: type, ChangeSelectedSpecialistType: specialist } =
    myCareTeam.read(root);
  const flags = getFindCareFlags(root);
  const { isZerozuzPCP = false } = getMemberContractPlanName(root);
  const kind = String(type?.value ?? '');
  const isEmergencyRoom = kind === FACILITIES && String(specialist?.value) === EMERGENCY_ROOMS;
  const isUrgent =
    kind === URGENT_CARE || (specialist ?? type)?.label === URGENT_CARE_NAME || isEmergencyRoom;
  const hasNoVideoVisits =
    flags?.isDentalOnly || flags?.isMedRx || (flags?.isMedicare && flags.isDsnp) || false;
  return {
    isUrgent,
    /** Members who search for this may be thinking of harming themselves. */
    mayBeInCrisis: IN_CRISIS.includes(kind),
    isPrimaryCare: kind === PRIMARY_CARE,
    isPharmacy: kind === PHARMACIES,
    /** Members don't need a referral from their own doctor. */
    needsNoReferral: isUrgent || kind === PHARMACIES || kind === DENTAL_CARE,
    /** A doctor can help immediately by video. */
    isSeenByVideo: SEEN_BY_VIDEO.includes(kind) && !hasNoVideoVisits && !hasPlanEnded(root),
    isMedicare: getOrvStatus(root),
    hasPreferred: getIsPpnEligible(root),
    /** The plan has emergency rooms of its own. */
    hasOwnEmergencyRoom: isEmergencyRoom && isZerozuzPCP,
    careCenter: careCenterFor(root, kind, isEmergencyRoom),
  };
}
