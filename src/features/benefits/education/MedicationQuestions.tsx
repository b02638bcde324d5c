import { useTexts } from '@/member/texts';
import { useTrackPress } from '@/member/useTrackPress';
import { Questions } from './Questions';

const PAGE = { capability: 'GET_CARE', subCapability: 'PHARMACY_RESOURCES' };

/** How the back end counts each question. */
const EVENTS = ['WHAT_IS_MTM', 'WHAT_IS_MTM', 'MTM_ELIGIBILTY', 'MTM_PROGRAM_STEPS'];

/** What members ask who take many medicines: Medicare plans have a pharmacist go through them. */
export function MedicationQuestions() {
  const { medicationTitle, medicationQuestions } = useTexts('pharmacyEducation');
  const trackPress = useTrackPress();
  const tell = (position: number, opens: boolean) => {
    const subSubCapability = `ACCORDION_${EVENTS[position]}_${opens ? 'OPEN' : 'CLOSE'}`;
    trackPress({ ...PAGE, subSubCapability });
  };
  return <Questions title={medicationTitle} questions={medicationQuestions} onTurn={tell} />;
}
