import { useState } from 'react';
import { SelectProvider } from '@/care/estimate/SelectProvider';
import { CareProfile } from '@/care/provider/CareProfile';
import { useFindCareStart } from '@/care/search/useFindCareStart';
import type { ServiceOfEstimate } from '@/care/search/wanted';
import { estimateCalls } from '@/care/slice/estimateCalls';
import { myCareTeam } from '@/care/state';
import { Pager } from '@/components/lists/Pager';
import { PageState } from '@/components/page/PageState';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { listState } from '@/module/listState';
import { useAnswer } from '@/module/useAnswer';
import { ResultPage } from '../results/ResultPage';
import { useOpening } from '../useOpening';

const PAGE_SIZE = 10;

interface AddHospitalPreviligesProps {
  title: string;
  service: ServiceOfEstimate;
}

/** The hospitals where the doctor works whom the member has chosen for this treatment. */
export default function AddHospitalPreviliges({ title, service }: AddHospitalPreviligesProps) {
  const texts = useTexts('setsOfServicesCompare');
  const language = useLanguage();
  const [page, setPage] = useState(1);
  const { isReady, networkList } = useFindCareStart();
  const { estimate, setNo, estimateDetails } = service.search;
  const { state, answer, retry } = useAnswer(
    myCareTeam,
    estimateCalls.getSosHospitalPrivilegesRequest,
    isReady
      ? {
          claimNumber: service.claimNumber,
          carepathId: service.carePathId,
          sortType: 'ASCENDING',
          networkList,
          providerNumber: '',
          phoneNumber: '',
          language,
          estimateDetails,
          estimate,
          setNo: setNo === undefined ? undefined : String(setNo),
        }
      : undefined,
  );
  useOpening('SOSStep4 | Select Provider', 'SOS_PROVIDER_SELECTION', 'LIST_VIEW');
  const hospitals = answer?.hospitals ?? [];
  return (
    <ResultPage title={title}>
      <PageState state={listState(state, answer?.hospitals)} message={texts.noHospitals} onRetry={retry}>
        <AppText>{texts.hospitalsOf}</AppText>
        {hospitals.slice((page - 1) * PAGE_SIZE, page * PAGE_SIZE).map(hospital => (
          <CareProfile key={`${hospital.providerKey} ${hospital.providerAddressKey}`} provider={hospital}>
            <SelectProvider provider={hospital} service={service} kind="hospital" />
          </CareProfile>
        ))}
        <Pager page={page} pageCount={Math.ceil(hospitals.length / PAGE_SIZE)} onPage={setPage} />
      </PageState>
    </ResultPage>
  );
}
