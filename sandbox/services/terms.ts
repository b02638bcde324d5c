import { loginOperations } from '../../src/services/login/signIn';
import type { MemberFlags } from '../../src/services/member/configuration';
import { termsOperations } from '../../src/services/member/terms';
import { answer } from '../answering';
import { terms } from '../texts/terms';
import { openPlan } from './session';

const FIRST_TERMS = 'INITIAL_LOGIN_TOU';

answer(termsOperations, {
  getTermsOfUse: call => {
    const language = openPlan(call)?.flags.isEnglish === false ? 'es' : 'en';
    const text = terms[language][call.request.touType] ?? terms[language].TOU;
    return { data: { opt_content: text, opt_version: '2' } };
  },
  saveTermsOfUse: ({ request, memory }) => {
    const flags = memory.get('flags', (): MemberFlags => ({}));
    if (request.type.flat().includes(FIRST_TERMS))
      memory.set('flags', { ...flags, touAccepted: request.consent });
    return { responseCode: '0' };
  },
});

answer(loginOperations, { getTOU: () => terms.en.TOU ?? '', putTou: () => ({}) });
