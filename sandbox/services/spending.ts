/*
 * Answers what the spending pages ask for: the people to choose from, totals and visits, a graph,
 * a breakdown, and texts about the plan. Each handler that shows amounts first finds the contract
 * of the call and settles which person it is about, then leaves the figures to the spending
 * helpers. Nothing is stored here, so the answers depend on the call and the day.
 */
import { accumulatorOperations, type SpendingViewRequest } from '../../src/services/member/accumulators';
import { answer, type Call } from '../answering';
import { hasEnded } from '../members/cover';
import { day, newYear } from '../members/days';
import { contractOf, languageOf } from '../members/openPlan';
import { personSeen, relationshipsFor, seesEverybody } from '../members/peopleSeen';
import { ownLimitsOf } from '../members/planTerms';
import { kindOf } from '../members/planYear';
import { peopleOn } from '../members/relationshipList';
import { breakdownOf } from '../members/spending/breakdownOf';
import { planContents } from '../members/spending/planContents';
import { accumulatorsOf, graphOf, positionOf } from '../members/spending/spendingOf';
import { visitsOf } from '../members/spending/visits';

/** Visits are counted for each person, so there are none for a whole family. */
function visitsFor(contract: string, personNum: string) {
  // No person number means the whole family only if the contract has several people. With one
  // person on it, that person's visits are counted.
  const isFamily = !personNum && peopleOn(contract).length > 1;
  // If there is no position for the number, the visits are those at position 0.
  return isFamily ? [] : visitsOf(contract, positionOf(personNum) ?? 0);
}

/**
 * `personNumber` has to come after the spread, so that the person settled by `personSeen` replaces
 * the one requested. The graph and the breakdown both use this, which keeps them on the same
 * person.
 */
const viewFor = (call: Call<SpendingViewRequest>): SpendingViewRequest => ({
  ...call.request,
  personNumber: personSeen(call, call.request.personNumber),
});

answer(accumulatorOperations, {
  getAccumulatorsInit: call => ({ data: relationshipsFor(call) }),
  // `lastUpdateDate` is the later of two dates, found by sorting them as text: on January 2 it is
  // January 1, on March 10 it is March 8.
  getAccumulators: call => {
    const contract = contractOf(call);
    // The totals and the visits below share this number, so they can't be about different people.
    const personNum = personSeen(call, call.request?.personNum);
    const language = languageOf(call);
    return {
      data: {
        benefitEffectiveDate: newYear(),
        // In a new year, the totals start on its first day.
        lastUpdateDate: [newYear(), day({ days: -2 })].sort()[1],
        deductibles: accumulatorsOf(contract, personNum, seesEverybody(call)),
        planVisits: visitsFor(contract, personNum).map(({ name, used, allowed }) => ({
          visitName: name[language],
          visitsCnt: String(used),
          maxVisits: String(allowed),
          lastVisitedDt: '',
        })),
      },
    };
  },
  getAccumulatorGraphData: call => ({ data: graphOf(contractOf(call), viewFor(call)) }),
  getAccumulatorsPlanBreakdown: call => ({
    data: breakdownOf(contractOf(call), viewFor(call), languageOf(call)),
  }),
  // All texts by the plan's editors have the same address.
  getPlanActivityDonutContent: call => {
    const contract = contractOf(call);
    const reader = { hasEnded: hasEnded(call), kind: kindOf(contract), limits: ownLimitsOf(contract) };
    return { data: planContents(call.request, reader) };
  },
});
