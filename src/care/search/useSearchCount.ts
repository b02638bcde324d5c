import { useEffect, useEffectEvent } from 'react';
import { useSelector } from 'react-redux';
import { getMemberContractPlanName } from '@/member/plan/memberFlags';
import { sendEvent } from '@/services/analytics';
import { getSearchedMember } from '../selectors';
import { myCareTeam } from '../state';

const FIRST_ON_CONTRACT = '01';

/** Counts each search that is sent, with its purpose. Searches whose answer is already stored aren't sent. */
export function useSearchCount(search: string | undefined, isAsked: boolean) {
  const booksOnline = useSelector((root: object) =>
    Boolean(getMemberContractPlanName(root).isApptScheduling),
  );
  const member = useSelector(getSearchedMember);
  const comingFrom = useSelector((root: object) => myCareTeam.read(root).searchedFor?.comingFrom);
  const isProcedure = useSelector((root: object) => myCareTeam.read(root).epsChoice?.type === 'procedure');
  const count = useEffectEvent(() => {
    if (!isAsked) return;
    if (comingFrom || isProcedure)
      sendEvent('triage_search', {
        triage_type: 'cost estimate',
        triage_category: `Ins ${member?.indDataSrcCd2 === FIRST_ON_CONTRACT ? 'member' : 'dependent'} procedure`,
        triage_flow: comingFrom === 'costTriage' ? 'dashboard' : 'quick links',
      });
    sendEvent('opd_search', { opd_online_appointments: booksOnline ? 'yes' : 'no' });
  });
  useEffect(() => {
    if (search) count();
  }, [search]);
}
