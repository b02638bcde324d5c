import { useSelector } from 'react-redux';
import { useFindCareStart } from '@/care/search/useFindCareStart';
import { getFindCareInit } from '@/care/selectors';
import { getMedicareStatus } from '@/member/memberFlags';
import { useTexts } from '@/member/texts';
import { isPellar } from '@/themes/brand';
import { PharmacyLinks } from './PharmacyLinks';

const PARTNERS = [
  ['rxMatSpecialtyCVSSpecialtyHemophilia', 'SPECIAL_CIRCUMSTANCES_CVS_SPECIALTY_HEMOPHILIA'],
  ['rxMatSpecialtyCVSCaremark', 'SPECIAL_CIRCUMSTANCES_CVS_CAREMARK'],
  ['rxMatSpecialtyLine12GenoaHealthCare', 'GENOA_HEALTHCARE'],
] as const;

/** Pharmacies for medicines that few others have. Members and those who help them sign in on pages of their own. */
export default function Specialty() {
  const texts = useTexts('pharmacy');
  const { isReady } = useFindCareStart();
  const init = useSelector(getFindCareInit);
  const hasMedicare = useSelector(getMedicareStatus);
  const door = isPellar
    ? 'LinkPellar'
    : init?.isMember
      ? 'MemLinkCV'
      : init?.isDelegate
        ? 'DelLinkCV'
        : undefined;
  return (
    <PharmacyLinks
      title={texts.specialtyTitle}
      text={texts.byMailOrSpecial}
      page="PHARMACY_SPECIALTY"
      isLoading={!isReady && !init}
      backEvent={hasMedicare ? 'MODAL_CLOSE_MEDICARE' : undefined}
      links={PARTNERS.map(([partner, event]) => ({
        title: texts[partner],
        event,
        address: door ? texts[`${partner}${door}`] : '',
      }))}
    />
  );
}
