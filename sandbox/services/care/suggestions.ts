import { findCareChoiceOperations } from '../../../src/services/member/findCareChoices';
import { answer, type Call } from '../../answering';
import { languageIn, listIn, numberIn, textIn } from '../../care/asking';
import { suggest } from '../../care/search/suggest';
import { languageOf } from '../../members/openPlan';
import { addressNear } from '../../town/plan';

/** Nobody searches for more, and it would take seconds. */
const LONGEST = 200;

/** Requests call the language "lang". The searches of the older platform don't send it. */
export function suggestionsFor(call: Call, tellsCosts = false) {
  const { lang = languageOf(call), term, type, latitude, longitude, networks } = Object(call.request);
  const [north, east] = [numberIn(latitude), numberIn(longitude)];
  return suggest({
    text: (textIn(term) ?? '').slice(0, LONGEST),
    section: textIn(type) ?? 'All',
    language: languageIn(lang),
    from: north === undefined || east === undefined ? undefined : addressNear(north, east),
    networks: listIn(networks),
    tellsCosts,
  });
}

answer(findCareChoiceOperations, {
  getPredictiveSearch: call => suggestionsFor(call),
  getEpsPredictiveSearch: call => suggestionsFor(call, true),
});
