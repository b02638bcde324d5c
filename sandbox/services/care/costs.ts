/*
 * Works out what a visit or procedure costs one person at one provider. The three cost requests
 * differ in shape, so each is first turned into a Question, which costsFor then answers. The codes
 * for primary care and specialists are listed separately and need no plan.
 */
import { type CostRequest, costOperations } from '../../../src/services/member/costs';
import { type Asking, answer, refuse } from '../../answering';
import { payerFor, personIn, textIn } from '../../care/asking';
import { costDetailsOf } from '../../care/costs/costDetails';
import { visitTo } from '../../care/costs/share';
import { procedureOf } from '../../care/procedures';
import { providerOf } from '../../care/providers';
import { specialties } from '../../care/specialties';
import { mustNotHaveEnded } from '../../members/cover';
import { languageOf } from '../../members/openPlan';

interface Question {
  providerKey?: string;
  person?: string;
  date?: string;
  procedureCode?: string | null;
  isOutside?: boolean;
}

function costsFor(call: Asking, { providerKey, person, date, procedureCode, isOutside }: Question) {
  // Ended cover is refused before the provider is looked up, so such members get that answer even
  // for an unknown provider.
  mustNotHaveEnded(call);
  const provider = providerOf(textIn(providerKey));
  if (!provider) throw refuse(404, 'No such provider');
  const payer = payerFor(call, person, date);
  const procedure = procedureOf(procedureCode);
  const language = languageOf(call);
  // Without a known procedure, the price is that of an ordinary visit. The hash then ends in
  // 'visit' instead of a code, and it doesn't tell people or dates apart.
  return {
    ...costDetailsOf(payer, provider, procedure ?? visitTo(provider), { language, isOutside }),
    hash: `visit-${provider.key}-${procedure?.code ?? 'visit'}`,
  };
}

/**
 * The party ID is preferred, and the person number is used if it yields nobody. No date is passed
 * on.
 */
const asked = ({ providerKey, partyId, personNumber, procedureCode }: CostRequest): Question => ({
  providerKey,
  procedureCode,
  person: personIn(partyId) ?? textIn(personNumber),
});

answer(costOperations, {
  getCostCodes: ({ request }) => {
    const codesOf = (isPrimary: boolean) =>
      specialties
        .filter(({ category }) => category === (isPrimary ? '01' : '02'))
        .map(({ code, number }) => (String(request.eps) === 'true' ? number : code));
    return { costCodes: { pcpCodes: codesOf(true), specialtyCodes: codesOf(false) } };
  },
  getProviderCostDetails: call => {
    const { providerKey, partyId, visitDate } = call.request;
    return costsFor(call, { providerKey, person: personIn(partyId), date: textIn(visitDate) });
  },
  postCostDetails: call => costsFor(call, asked(call.request)),
  postOonCostDetails: call => costsFor(call, { ...asked(call.request), isOutside: true }),
});
