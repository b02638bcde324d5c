import { shallowEqual, useSelector } from 'react-redux';
import { searchCalls } from '@/care/calls/searchCalls';
import { startQuestion } from '@/care/search/useFindCareStart';
import { myCareTeam } from '@/care/state';
import { getMedicareStatus } from '@/member/plan/memberFlags';
import { useTexts } from '@/member/texts';
import { useAnswer } from '@/module/useAnswer';
import { isPellar } from '@/themes/brand';
import { PharmacyLinks } from './PharmacyLinks';

const PARTNERS = [
  ['rxMatSpecialtyCVSSpecialtyHemophilia', 'SPECIAL_CIRCUMSTANCES_CVS_SPECIALTY_HEMOPHILIA'],
  ['rxMatSpecialtyCVSCaremark', 'SPECIAL_CIRCUMSTANCES_CVS_CAREMARK'],
  ['rxMatSpecialtyLine12GenoaHealthCare', 'GENOA_HEALTHCARE'],
] as const;

/** Specialty pharmacies for rare medicines. Members and caregivers have separate pages for signing in. */
export default function Specialty() {
  const texts = useTexts('pharmacy');
  const question = useSelector(startQuestion, shallowEqual);
  const start = useAnswer(myCareTeam, searchCalls.getFindCareInit, question, { takesHeld: true });
  const hasMedicare = useSelector(getMedicareStatus);
  const door = isPellar
    ? 'LinkPellar'
    : start.answer?.data?.isMember
      ? 'MemLinkCV'
      : start.answer?.data?.isDelegate
        ? 'DelLinkCV'
        : undefined;
  return (
    <PharmacyLinks
      title={texts.specialtyTitle}
      text={texts.byMailOrSpecial}
      page="PHARMACY_SPECIALTY"
      start={start}
      backEvent={hasMedicare ? 'MODAL_CLOSE_MEDICARE' : undefined}
      links={PARTNERS.map(([partner, event]) => ({
        title: texts[partner],
        event,
        address: door ? texts[`${partner}${door}`] : '',
      }))}
    />
  );
}
