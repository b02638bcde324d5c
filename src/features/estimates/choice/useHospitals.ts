import { useState } from 'react';
import { useSelector } from 'react-redux';
import { estimateCalls } from '@/care/calls/estimateCalls';
import { useFindCareStart } from '@/care/search/useFindCareStart';
import type { ServiceOfEstimate } from '@/care/search/wanted';
import { providerMapList } from '@/care/selectors';
import { myCareTeam } from '@/care/state';
import { digitsOf } from '@/format/digits';
import { useLanguage } from '@/member/useLanguage';
import { listState } from '@/module/listState';
import { useAnswer } from '@/module/useAnswer';
import { getChoices } from '../selectors';
import type { HospitalWishes } from './HospitalFilter';

/** The hospitals at which the chosen doctor for this treatment works. The app filters them by distance itself. */
export function useHospitals({ claimNumber, carePathId, search }: ServiceOfEstimate, wishes: HospitalWishes) {
  const language = useLanguage();
  // The next choice is made on this page and closes it, so it needs no other list.
  const [choices] = useState(useSelector(getChoices));
  const { isReady, networkList = '' } = useFindCareStart();
  const { estimate, setNo, estimateDetails } = search;
  const question = {
    claimNumber,
    carepathId: carePathId,
    sortType: wishes.sortType,
    networkList: networkList.split(','),
    providerNumber: wishes.providerNumber.trim(),
    phoneNumber: digitsOf(wishes.phone),
    language,
    estimateDetails,
    estimate,
    setNo: setNo === undefined ? undefined : String(setNo),
    choices,
  };
  const { state, answer, retry } = useAnswer(
    myCareTeam,
    estimateCalls.getSosHospitalPrivilegesRequest,
    isReady ? question : undefined,
  );
  const hospitals = answer?.hospitals
    ?.map(providerMapList)
    .filter(({ distance }) => !wishes.miles || (distance ?? 0) <= Number(wishes.miles));
  return { state: listState(state, hospitals), hospitals: hospitals ?? [], retry };
}
