import { useSelector } from 'react-redux';
import { getCurrentSelectedContract } from '@/member/plan/contracts';
import { useLanguage } from '@/member/useLanguage';
import { useAnswer } from '@/module/useAnswer';
import { matchCalls, pdm } from '../state';

/** Identifies the member and their language to the back end. */
export function useAsker() {
  const cipId = useSelector((root: object) => getCurrentSelectedContract(root)?.cipid ?? '');
  return { language: useLanguage().toUpperCase(), cipId };
}

/** The languages and office hours to choose from. */
export function useMatchChoices() {
  const { state, answer, retry } = useAnswer(pdm, matchCalls.getMatchLanguageHours, useAsker(), {
    takesHeld: true,
  });
  return { state, retry, languages: answer?.providerLanguage, officeHours: answer?.officeHours };
}
