/*
 * Asks for the kinds of pharmacy in the plan and looks for the picked one among them. The same
 * request carries the search, which follows only if that kind is found.
 */
import { useSelector } from 'react-redux';
import { PHARMACIES } from '@/care/kinds/codes';
import { member } from '@/member/plan/olderMember';
import { useAnswer } from '@/module/useAnswer';

import type { OlderSearch } from './search/state';
import { provider } from './search/state';

/** Checks whether the plan offers the kind of pharmacy that the member picked. If so, the search starts immediately. */
export function usePharmacyCheck(type: string | undefined, search: OlderSearch) {
  const { isO65MedSuppPlan, segment } = useSelector(member.read).visibilityRules ?? {};
  // Without a picked kind, there is no request.
  const { state, answer, retry } = useAnswer(
    provider,
    provider.calls.sendAdvancedSpecialityTypeRequest,
    type === undefined
      ? undefined
      : {
          specialtyData: { categoryCode: PHARMACIES, isO65MedSuppPlan, segment },
          pharmacySearchData: { id: type, data: search },
        },
  );
  // No picked kind counts as offered. Until an answer arrives this is false, so `state` must be
  // considered before telling the member that a kind is missing.
  const isOffered =
    type === undefined || Boolean(answer?.some(({ subCategoryCode }) => subCategoryCode === type));
  return { isOffered, state, retry };
}
