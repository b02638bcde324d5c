import type { ServiceOfEstimate } from '@/care/search/wanted';
import { myCareTeam } from '@/care/state';
import type { CareScreens } from '@/navigation/screenTables';
import { useModule } from '@/navigation/useModule';
import type { CarePathService } from '@/services/member/estimateRecords';
import { useAsk } from '../useAsk';
import type { Estimates } from './useEstimates';

const APP = 'digital-mobile-cqt';

/**
 * Finds out what kind of provider a part needs, and opens the matching list. Resolves to false if that can't be found
 * out.
 */
export function useChooseProvider({ defaults, question }: Estimates) {
  const ask = useAsk();
  const { navigate } = useModule<CareScreens>();

  return async ({ carePathServiceHeader }: CarePathService) => {
    const { claimNumber = '', displayTag: title = '' } = carePathServiceHeader ?? {};
    const { setId: carePathId, estimate } = question;
    const setNo = defaults?.setNo ?? '';
    const estimateDetails = [{ estimate, setNo }];
    const told = await ask(
      myCareTeam.actions.getSosPreAuthRequest({ claimNumber, carePathId, estimate, setNo, estimateDetails }),
    );
    if (!told) return true;
    if (!told.isDone) return false;
    const needs = told.answer ?? {};
    const { diamondProviderType, diamondProviderSpecialty, source = 'SOS' } = needs;
    // Without any of these, the list would include providers of all kinds.
    if (!needs.isHospitalPrivileges && !needs.categoryCode && !diamondProviderType) return false;
    const service: ServiceOfEstimate = {
      claimNumber,
      carePathId,
      question,
      search: {
        carepathId: carePathId,
        estimate,
        setNo,
        estimateDetails,
        source,
        webOrigin: APP,
        diamondProviderType,
        diamondProviderSpecialty,
      },
    };
    // If the doctor has already been chosen, only the hospitals where they work are listed.
    if (needs.isHospitalPrivileges) navigate('AddHospitalPreviliges', { title, service });
    else
      navigate('providerSearch', {
        wanted: { title, categoryCode: needs.categoryCode, service, suitsAge: true },
      });
    return true;
  };
}
