/*
 * Serves the terms of use and notes whether a member has accepted the first ones.
 */
import { loginOperations } from '../../src/services/login/signIn';
import { termsOperations } from '../../src/services/member/terms';
import { answer } from '../answering';
import { changeFlags, languageOf } from '../members/openPlan';
import { terms } from '../texts/terms';

const FIRST_TERMS = 'INITIAL_LOGIN_TOU';

answer(termsOperations, {
  getTermsOfUse: call => {
    const kinds = terms[languageOf(call)];
    // A type without a text of its own gets the general terms.
    const text = kinds[call.request.touType] ?? kinds.TOU;
    return { data: { opt_content: text, opt_version: '2' } };
  },
  saveTermsOfUse: ({ request, memory }) => {
    // `flat` also finds the type inside nested lists. A refusal is stored too, while other types
    // change nothing.
    if (request.type.flat().includes(FIRST_TERMS)) changeFlags(memory, { touAccepted: request.consent });
    return { responseCode: '0' };
  },
});

answer(loginOperations, { getTOU: () => terms.en.TOU ?? '', putTou: () => ({}) });
