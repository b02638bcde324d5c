import { useAnswer } from '@/module/useAnswer';
import { matchCalls, pdm } from '../state';
import { useAsker } from './useMatchChoices';

/** "01" for primary care, "02" for specialists, "MHP" for mental health. */
export type Kind = '01' | '02' | 'MHP';

/** The specialties for one kind of doctor, such as cardiology. */
export function useFields(kind: Kind | '') {
  const asker = useAsker();
  const isPrimary = kind === '01';
  const question = kind ? { ...asker, categoryCode: kind } : undefined;
  const primary = useAnswer(pdm, matchCalls.getMatchPcp, isPrimary ? question : undefined);
  const others = useAnswer(pdm, matchCalls.getMatchSpecialities, isPrimary ? undefined : question);
  const { state, retry, answer } = isPrimary ? primary : others;
  return { state, retry, fields: answer?.planSubCategoryList ?? [] };
}
