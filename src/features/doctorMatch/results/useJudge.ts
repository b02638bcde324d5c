import { useSelector } from 'react-redux';
import { useTexts } from '@/member/texts';
import type { MatchedProvider } from '@/services/member/doctorMatch';
import { useWishes } from '../quiz/useWishes';
import { pdm } from '../state';
import { judge } from './judge';

/** Returns a function that says which of the member's wishes a doctor meets. */
export function useJudge() {
  const texts = useTexts('doctorMatch');
  const { isVCO: isByVideo, saveGenderType: gender } = useSelector(pdm.read);
  const { language, texts: wishes } = useWishes();
  const wanted = { isByVideo, language, gender, hours: wishes.at(-1) };
  return (doctor: MatchedProvider) => judge(doctor, wanted, texts);
}
