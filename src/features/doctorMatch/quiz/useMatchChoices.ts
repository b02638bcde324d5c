import { useSelector } from 'react-redux';
import { getCurrentSelectedContract } from '@/member/plan/contracts';
import { useLanguage } from '@/member/useLanguage';
import { useAnswer } from '@/module/useAnswer';
import { matchCalls, pdm } from '../state';

/** How the back end knows the member and their language. */
export function useAsker() {
  const cipId = useSelector((root: object) => getCurrentSelectedContract(root)?.cipid ?? '');
  return { language: useLanguage().toUpperCase(), cipId };
}

/** The languages and office hours that members may wish for. */
export function useMatchChoices() {
  const { state, answer, retry } = useAnswer(pdm, matchCalls.getMatchLanguageHours, useAsker(), {
    takesHeld: true,
  });
  return { state, retry, languages: answer?.providerLanguage, officeHours: answer?.officeHours };
}
