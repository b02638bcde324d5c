import { useState } from 'react';
import { useSelector } from 'react-redux';
import { providerCalls } from '@/care/calls/providerCalls';
import { useCompare } from '@/care/provider/useCompare';
import { useFindCareStart } from '@/care/search/useFindCareStart';
import { getFindCareFlags, getPatient, isSameProvider, numberOf } from '@/care/selectors';
import { myCareTeam } from '@/care/state';
import { useLanguage } from '@/member/useLanguage';
import { useAnswer } from '@/module/useAnswer';
import type { Choosing } from '../details/choosing';
import { compareRequest, outOfStateCompareRequest } from './compareRequest';

export interface ComparedSearch extends Choosing {
  /** Identifies the search, whose prices are needed. */
  hash?: string;
  isOutOfState?: boolean;
  /** The providers come from the doctor match, so earlier searches don't apply. */
  isMatch?: boolean;
}

/**
 * The providers picked for comparison, with their details. Removing one takes effect immediately, without another
 * request.
 */
export function useComparison({ hash, isOutOfState = false, isMatch, personNum }: ComparedSearch) {
  const { compared, takeOut } = useCompare();
  const [picked] = useState(compared);
  const language = useLanguage().toUpperCase();
  const { isReady, networkList } = useFindCareStart();
  const plan = useSelector(getFindCareFlags)?.isHmo ? 'HMO' : 'PPO';
  const partyId = useSelector((root: object) => getPatient(root, personNum))?.individualptyid;
  const sought = useSelector(myCareTeam.read);

  const here = compareRequest({
    providers: picked,
    plan,
    language,
    networkList,
    partyId,
    ...(!isMatch && { term: sought.epsChoice, specialty: sought.ChangeSelectedSpecialistType }),
    hash,
  });
  const away = outOfStateCompareRequest(picked, language, sought.oosFindCareSuccess);
  const ofPlan = useAnswer(
    myCareTeam,
    providerCalls.postCompareProviders,
    isReady && picked.length && !isOutOfState ? here : undefined,
  );
  const ofPartners = useAnswer(
    myCareTeam,
    providerCalls.postOosCompareProviders,
    isOutOfState && picked.length ? away : undefined,
  );
  const { state, answer, retry } = isOutOfState ? ofPartners : ofPlan;
  const columns = picked.flatMap((provider, place) => {
    const known = answer?.providers?.[place];
    // Facts from the list fill gaps in the comparison. Only the list knows the distance from the place of the search.
    const distance = numberOf('distance' in provider && provider.distance) ?? known?.distance;
    return compared.some(other => isSameProvider(other, provider))
      ? [{ provider, details: { ...provider, ...known, distance } }]
      : [];
  });
  return { state: picked.length ? state : ('empty' as const), retry, columns, takeOut };
}

export type Column = ReturnType<typeof useComparison>['columns'][number];
