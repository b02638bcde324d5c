import { type CostRequest, costOperations } from '../../../src/services/member/costs';
import { answer, type Call, refuse } from '../../answering';
import { payerFor, personIn, textIn } from '../../care/asking';
import { costDetailsOf } from '../../care/costs/costDetails';
import { visitTo } from '../../care/costs/share';
import { procedureOf } from '../../care/procedures';
import { providerOf } from '../../care/providers';
import { specialties } from '../../care/specialties';
import { mustNotHaveEnded } from '../../members/cover';
import { languageOf } from '../../members/openPlan';

function costsFor(call: Call<CostRequest>, isOutside: boolean) {
  mustNotHaveEnded(call);
  const { request } = call;
  const provider = providerOf(request.providerKey);
  if (!provider) throw refuse(404, 'No such provider');
  const payer = payerFor(call, personIn(request.partyId) ?? textIn(request.personNumber));
  const procedure = procedureOf(request.procedureCode);
  const language = languageOf(call);
  return {
    ...costDetailsOf(payer, provider, procedure ?? visitTo(provider), { language, isOutside }),
    hash: `visit-${provider.key}-${procedure?.code ?? 'visit'}`,
  };
}

answer(costOperations, {
  getCostCodes: ({ request }) => {
    const codesOf = (isPrimary: boolean) =>
      specialties
        .filter(({ category, care }) =>
          isPrimary ? category === '01' : category === '02' && care !== 'free',
        )
        .map(({ code, number }) => (String(request.eps) === 'true' ? number : code));
    return { costCodes: { pcpCodes: codesOf(true), specialtyCodes: codesOf(false) } };
  },
  getProviderCostDetails: call => {
    mustNotHaveEnded(call);
    const provider = providerOf(textIn(call.request.providerKey));
    if (!provider) throw refuse(404, 'No such provider');
    return {
      ...costDetailsOf(payerFor(call), provider, visitTo(provider), { language: languageOf(call) }),
      hash: `visit-${provider.key}-visit`,
    };
  },
  postCostDetails: call => costsFor(call, false),
  postOonCostDetails: call => costsFor(call, true),
});
