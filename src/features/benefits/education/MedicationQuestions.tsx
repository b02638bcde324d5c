import { useTexts } from '@/member/texts';
import { useTrackPress } from '@/member/useTrackPress';
import { Questions } from './Questions';

const PAGE = { capability: 'GET_CARE', subCapability: 'PHARMACY_RESOURCES' };

/** The events for each question. */
const EVENTS = ['WHAT_IS_MTM', 'WHAT_IS_MTM', 'MTM_ELIGIBILTY', 'MTM_PROGRAM_STEPS'];

/**
 * Questions about the programme in which a pharmacist reviews the medicines of members who take many. Medicare plans
 * have it.
 */
export function MedicationQuestions() {
  const { medicationTitle, medicationQuestions } = useTexts('pharmacyEducation');
  const trackPress = useTrackPress();
  const tell = (position: number, opens: boolean) => {
    const subSubCapability = `ACCORDION_${EVENTS[position]}_${opens ? 'OPEN' : 'CLOSE'}`;
    trackPress({ ...PAGE, subSubCapability });
  };
  return <Questions title={medicationTitle} questions={medicationQuestions} onTurn={tell} />;
}
