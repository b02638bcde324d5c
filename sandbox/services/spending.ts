import { accumulatorOperations } from '../../src/services/member/accumulators';
import { answer } from '../answering';
import { contractOf } from '../members/claims/claimsFor';
import { hasEnded } from '../members/cover';
import { day, newYear } from '../members/days';
import { languageOf } from '../members/openPlan';
import { ownLimitsOf } from '../members/planTerms';
import { kindOf } from '../members/planYear';
import { peopleOn, relationshipList } from '../members/relationshipList';
import { breakdownOf } from '../members/spending/breakdownOf';
import { planContents } from '../members/spending/planContents';
import { accumulatorsOf, graphOf, positionOf } from '../members/spending/spendingOf';
import { visitsOf } from '../members/spending/visits';

/** Everybody has visits of their own: a family as a whole has none to count. */
function visitsFor(contract: string, personNum: string) {
  const isFamily = !personNum && peopleOn(contract).length > 1;
  return isFamily ? [] : visitsOf(contract, positionOf(personNum) ?? 0);
}

answer(accumulatorOperations, {
  getAccumulatorsInit: call => ({ data: relationshipList(contractOf(call)) }),
  getAccumulators: call => {
    const contract = contractOf(call);
    const { personNum = '' } = call.request ?? {};
    const language = languageOf(call);
    return {
      data: {
        benefitEffectiveDate: newYear(),
        // A new year's sums begin with its first day.
        lastUpdateDate: [newYear(), day({ days: -2 })].sort()[1],
        deductibles: accumulatorsOf(contract, personNum),
        planVisits: visitsFor(contract, personNum).map(({ name, used, allowed }) => ({
          visitName: name[language],
          visitsCnt: String(used),
          maxVisits: String(allowed),
          lastVisitedDt: '',
        })),
      },
    };
  },
  getAccumulatorGraphData: call => ({ data: graphOf(contractOf(call), call.request) }),
  getAccumulatorsPlanBreakdown: call => ({
    data: breakdownOf(contractOf(call), call.request, languageOf(call)),
  }),
  // One address has all texts of the plan's editors.
  getPlanActivityDonutContent: call => {
    const contract = contractOf(call);
    const reader = { hasEnded: hasEnded(call), kind: kindOf(contract), limits: ownLimitsOf(contract) };
    return { data: planContents(call.request, reader) };
  },
});
