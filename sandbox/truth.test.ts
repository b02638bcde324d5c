/** @jest-environment node */

import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { parseISO } from 'date-fns/parseISO';
import { holdClock } from '../src/app/clockForTest';
import { whatToPay } from '../src/member/payments/whatToPay';
import { accountOperations } from '../src/services/member/account';
import type { AccumulatorRow } from '../src/services/member/accumulators';
import { accumulatorOperations } from '../src/services/member/accumulators';
import { appealOperations } from '../src/services/member/appeals';
import { authorizationOperations } from '../src/services/member/authorizations';
import { benefitOperations, type MemberBenefit } from '../src/services/member/benefits';
import { careTeamOperations } from '../src/services/member/careTeam';
import { claimOperations } from '../src/services/member/claims';
import { costOperations } from '../src/services/member/costs';
import { documentOperations } from '../src/services/member/documents';
import { findCareChoiceOperations } from '../src/services/member/findCareChoices';
import { idCardOperations } from '../src/services/member/idCard';
import { onboardingOperations } from '../src/services/member/onboarding';
import { paymentHistoryOperations } from '../src/services/member/paymentHistory';
import { paymentOperations } from '../src/services/member/payments';
import { rewardsOperations } from '../src/services/member/rewards';
import { sessionOperations } from '../src/services/member/session';
import { preBillOperations } from '../src/services/older/prebill';
import type { Operation } from '../src/services/operation';
import { phones } from '../src/texts/phones';
import { answered, memberAsks } from './askForTest';
import { topicFor } from './assistant/topicFor';
import { answerTo } from './assistant/understand';
import { procedureOf } from './care/procedures';
import { providerNamed } from './care/providers';
import { specialtyOf } from './care/specialties';
import { ledgerOf } from './members/claims/ledger';
import { day, newYear } from './members/days';
import { type KindName, kindOfCare } from './members/kindsOfCare';
import { type DemoMember, members } from './members/members';
import { rememberOpenPlan } from './members/openPlan';
import type { Plan } from './members/plans';
import { homeTasks } from './members/tasks';
import { forgetAll, memoryOf } from './memory';
import { letterBoxOf } from './messages/letterBox';
import { wrongPrices } from './pricesForTest';
import { addresses } from './texts/addresses';
import { texts } from './texts/texts';

/** Sends requests as the app does, for a signed-in member. */
const asking = ({ userId }: DemoMember) => {
  // One sender serves all requests of the returned function, so they come from the same member.
  const send = memberAsks(userId);
  return <Request, Answer>(operation: Operation<Request, Answer>, request?: Request) =>
    answered(send, operation, request);
};

/**
 * "$1,250.00" becomes 1250, and a missing amount becomes 0. Text with anything else than a number
 * in it becomes NaN.
 */
const amount = (text: unknown) => Number(String(text ?? 0).replace(/[$,]/g, ''));
/**
 * Rounded to cents, because 0.1 + 0.2 would otherwise not equal 0.3.
 */
const sum = (amounts: readonly unknown[]) =>
  Number(amounts.reduce<number>((total, one) => total + amount(one), 0).toFixed(2));

const nameOf = ({ label }: MemberBenefit) => label?.[0]?.text ?? '';

/** The most common kinds of care, with their prices from the list of benefits. */
const pricesIn = (benefits: readonly MemberBenefit[] = []) =>
  benefits.slice(0, 1).flatMap(({ childBenefit = [] }) =>
    childBenefit.map(benefit => ({
      name: nameOf(benefit),
      prices: benefit.value?.map(({ valueAmounts: [price] = [] }) =>
        [price?.value, price?.valueType].filter(Boolean).join(' '),
      ),
    })),
  );

/** The same from the tour of the plan, which has prices and words separately. */
const pricesInTour = (benefits: readonly MemberBenefit[] = []) =>
  (benefits[0]?.childBenefit?.[0]?.childBenefit ?? []).map(benefit => ({
    name: nameOf(benefit),
    prices: benefit.childBenefit?.map(({ value }) => value?.[0]?.valueKeyText?.[0]?.text),
  }));

/**
 * The member's own plans come first, then those of the people they act for. Somebody without a
 * plan adds nothing.
 */
const plansOf = (member: DemoMember) =>
  [...member.plans, ...(member.actsFor ?? []).flatMap(({ plan }) => plan ?? [])].map(
    ({ contract }) => contract,
  );
/**
 * Only an explicit `false` leaves a member out.
 */
const withAccount = members.filter(({ hasAccount }) => hasAccount !== false);
/**
 * One entry for each pair of member and plan. A member without any plan has no entry.
 */
const everybody = withAccount.flatMap(member => plansOf(member).map(contract => ({ member, contract })));

// The tests choose plans and send requests that the sandbox may remember. Without this, one test
// could change the answers in the next.
afterEach(forgetAll);

// The first two values of a row are there for the title, the third has the data. The test collects
// the same facts from different pages and compares them under the same names.
test.each(everybody.map(one => [one.member.userId, one.contract.planName, one] as const))(
  'whatever two pages tell %s of the plan "%s" agrees',
  async (_userId, _plan, { member, contract }) => {
    const ask = asking(member);
    // Has to come before the other requests: it chooses the plan that they are about, which
    // matters for members with several.
    await ask(sessionOperations.setInterstitialContext, {
      contractNumber: contract.contractNumber,
    });

    const { relationships, rules } = (await ask(accumulatorOperations.getAccumulatorsInit)).data ?? {};
    // The order of these numbers is the order of the lists below, which are compared position by
    // position.
    const people = (relationships ?? []).map(({ personNo }) => personNo);
    const { data: cards = [] } = await ask(idCardOperations.getIdCard);
    const { data: costsOnCard } = await ask(idCardOperations.getVirtualCard);
    const { data: account } = await ask(accountOperations.getMyAccount);
    const config = await ask(sessionOperations.getConfig);
    // The range is wide so that the list holds all claims and not just a first page. The counts
    // below would be too low otherwise.
    const claims = (await ask(claimOperations.getClaimsList, { range: [0, 2000] })).data ?? [];
    // Dates are compared as text, which works because they are written with the year first. A
    // claim without a date doesn't count.
    const ofThisYear = claims.filter(({ service = '' }) => service >= newYear());

    // Asks once for a person and returns a function that looks up the rows under a key. An unknown
    // key gives an empty list, so sums over it are 0.
    const limitsOf = async (personNum: string) => {
      const { deductibles = [] } =
        (await ask(accumulatorOperations.getAccumulators, { personNum })).data ?? {};
      return (key: string) => deductibles.find(group => group?.key === key)?.data ?? [];
    };
    /** Tiers are already included in the network's rows. */
    const inNetworkAndOutside = (rows: readonly AccumulatorRow[]) =>
      rows.filter(({ key }) => !/Tier\d$/.test(key));

    // One sum for each person: what the limits say has been spent of the deductible, in the
    // network and outside it. Rows of single tiers are left out, or their money would count twice.
    const bySpending = await Promise.all(
      people.map(async personNum => {
        const limits = await limitsOf(personNum);
        return sum(
          inNetworkAndOutside(limits('deductible.individualDeductible')).map(
            ({ amountSpent }) => amountSpent,
          ),
        );
      }),
    );
    /** People who help somebody don't see the family's totals. */
    const views = rules?.displayFamilyTab ? [''] : people;
    // An empty person number asks for the whole family at once. Where the family tab is hidden,
    // each person is asked for instead. In and out of network are separate requests, and their
    // counts together should give the number of this year's claims.
    const claimsBySpending = await Promise.all(
      views
        .flatMap(personNumber => [
          { personNumber, networkType: 'INN' as const },
          { personNumber, networkType: 'OON' as const },
        ])
        .map(async whose => {
          const view = { viewType: 'family', benefitType: 'OOP', ...whose } as const;
          return (await ask(accumulatorOperations.getAccumulatorsPlanBreakdown, view)).data?.claimsSummary
            ?.totalClaims;
        }),
    );
    // The list of claims isn't enough here, because the deductible is read from the details. So
    // there is one more request for each claim of this year.
    const paid = await Promise.all(
      ofThisYear.map(async ({ id, memberFname }) => {
        const { claimPaid } = (await ask(claimOperations.getClaimDetails, { claimid: id })).data ?? {};
        return { name: memberFname, deductible: claimPaid?.totalDeductAmt };
      }),
    );
    // The details are matched to people by first name, so two people in a plan must not share one.
    // The result is in the order of `relationships`, as in `bySpending`.
    const byClaims = (relationships ?? []).map(({ firstName }) =>
      sum(paid.filter(({ name }) => name === firstName).map(one => one.deductible)),
    );

    // The care team is asked for each person, but only an HMO is expected to print a doctor on the
    // card. For other plans the card has to leave the place empty. The cards must come in the same
    // order as the people.
    const doctors = await Promise.all(
      people.map(async personNo => {
        const { primaryCarePhysician = [] } =
          (await ask(careTeamOperations.getMyCareTeam, { personNo })).data ?? {};
        return config.flags.isHMO ? (primaryCarePhysician[0]?.displayName ?? '') : '';
      }),
    );
    // The first row of the first person is the measure for the card, the estimates and the
    // assistant.
    const [first] = (await limitsOf(people[0] ?? ''))('deductible.individualDeductible');
    const price = { providerKey: providerNamed('Dr. Nadia Brandt').key, locale: 'EN' };
    // Ended plans give no prices.
    const estimate = config.flags.isInactive
      ? undefined
      : await ask(costOperations.getProviderCostDetails, price);
    // A plan with a preferred network shows that deductible first; others have only the one of the
    // network.
    const bar = estimate?.preferredNetworkMemberDeductible ?? estimate?.inNetworkMemberDeductible;
    const [home] = account?.addresses ?? [];
    // The assistant is asked directly, not through a request, but with the member's own memory, as
    // the plan opened above may count for its answer.
    const told = answerTo({ member, memory: memoryOf(member), language: 'en', text: 'my plan' });
    // Finds the amount in the answer written as JSON, wherever it is nested. Without a match the
    // amount counts as 0, which is right only for plans without a deductible.
    const [, toldDeductible] = /"Deductible":"([^"]+)"/.exec(JSON.stringify(told)) ?? [];

    // The tour has its own copy of prices and limits, which are compared with the pages for
    // benefits and spending.
    const tour = (await ask(onboardingOperations.getExploreMyPlanInit)).data;
    const listed = pricesIn((await ask(benefitOperations.getBenefits)).data?.memberBenefit);
    const toured = pricesInTour(tour?.benefits?.memberBenefit);
    // The position of the person whose first name the session has. It is -1 if nobody matches and
    // undefined without a list.
    const self = relationships?.findIndex(
      ({ firstName }) => firstName === config.data.memberView?.demographicInfo?.firstName,
    );
    // Both of those cases fall back to the first person: `Math.max(-1, 0)` is 0.
    const ownLimits = await limitsOf(people[Math.max(self ?? 0, 0)] ?? '');
    const tourLimits = tour?.accumulators?.deductibles?.find(
      group => group?.key === 'deductible.individualDeductible',
    )?.data;

    // Comparing everything in one object shows all facts that disagree at once, each under its
    // name. The left side has one source of a fact and the right side the other.
    expect({
      'spent of the deductible': bySpending,
      'claims this year': sum(claimsBySpending),
      'claims from before or after it': claims.filter(
        ({ service = '' }) =>
          service < (contract.planEffectiveDate ?? '') || service > (contract.expirationDate ?? ''),
      ),
      'own doctors': cards.map(({ primaryCareProvider = '' }) => primaryCareProvider),
      deductible: costsOnCard?.healthDedInn === undefined ? 0 : amount(costsOnCard.healthDedInn),
      'deductible in estimates': bar?.max ?? 0,
      'deductible in the assistant': amount(toldDeductible),
      'e-mail': config.email?.email,
      home: cards[0]?.homeAddress?.addressline1,
      'own deductible in the tour': tourLimits,
      'prices in the tour': contract.planInclude === 'Dental' ? [] : toured,
    }).toEqual({
      'spent of the deductible': byClaims,
      'claims this year': ofThisYear.length,
      'claims from before or after it': [],
      'own doctors': doctors,
      deductible: contract.planInclude === 'Dental' ? 0 : amount(first?.deductibleAmount),
      'deductible in estimates': estimate ? amount(first?.deductibleAmount) : 0,
      'deductible in the assistant': amount(first?.deductibleAmount),
      'e-mail': account?.contacts?.find(({ type }) => type === 'email')?.value ?? '',
      home: home?.addressLine1,
      'own deductible in the tour': ownLimits('deductible.individualDeductible'),
      'prices in the tour': listed.filter(({ name }) => toured.some(price => price.name === name)),
    });
  },
);

/** Every amount in a text. */
const sumsIn = (told: unknown) =>
  new Set(
    JSON.stringify(told)
      .match(/\$[\d,]+\.\d\d/g)
      ?.map(sum => amount(sum)) ?? [],
  );

// The same idea as above for money: balance, bills, schedules, rewards and the assistant have to
// name the same amounts.
test.each(everybody.map(one => [one.member.userId, one.contract.planName, one] as const))(
  'whatever pages and the assistant tell %s of the money for "%s" agrees',
  async (_userId, _plan, { member, contract }) => {
    const ask = asking(member);
    await ask(sessionOperations.setInterstitialContext, { contractNumber: contract.contractNumber });
    const balance = (await ask(paymentOperations.getAccountBalances)).data;
    const plans = balance?.planDetails ?? [];
    const schedules = (await ask(paymentHistoryOperations.paymentScheduleList)).data?.scheduledPayments ?? [];
    const bills = (await ask(documentOperations.getBillingStatements, { dateRange: [] })).data ?? [];
    const invoices = (await ask(paymentHistoryOperations.invoiceHistory)).data?.invoiceDetails ?? [];
    // The first plan is the present one and the second the offer for the next year. Without an
    // offer `next` is undefined, and the check of bills against it is skipped.
    const [now, next] = (await ask(preBillOperations.getPrebill)).data?.memberPlans ?? [];
    // The price for the year in which a bill's period starts. From `newYear(1)` on it is the
    // offer's, before that, or without a date, the present one.
    const offered = (from = '') => (from >= newYear(1) ? next : now)?.premiumAmount;
    const rewards = (await ask(rewardsOperations.postNewRewards, {})).data;
    const onCard = rewards?.rewardsSummary?.find(({ key }) => key === 'ATGC')?.YTD;
    // A member can have several plans in the balance, so the one opened above is picked by its
    // contract number.
    const open = plans.find(({ contractId }) => contractId === contract.contractNumber);
    // The app's own function decides what the member is shown, so the test follows its rules
    // instead of repeating them.
    const { kind, amount: toSee, plans: due } = whatToPay(plans, schedules);
    const tell = (text: string) => answerTo({ member, memory: memoryOf(member), language: 'en', text });
    // A set of numbers, so "$1,234.50" in the answer matches 1234.5. Only amounts written with
    // cents are found.
    const told = sumsIn(tell('how much do I owe'));
    // A second request, this time with a range, for the single activities. The range has to cover
    // all of this year's, or their points add up to less than the total.
    const earnings = (await ask(rewardsOperations.postNewRewards, { range: [0, 100] })).data?.rewardsActivity;
    const ofThisYear = (earnings ?? []).filter(({ activityDate = '' }) => activityDate >= newYear());

    // Most entries compare two amounts. Those that expect an empty list collect exceptions
    // instead: amounts that the assistant doesn't name, leaving out zeros, and bills at a wrong
    // price. Only the first ten bills are looked at, so all that are due must be among them.
    expect({
      'total of the balance': balance?.totalBalanceAmtDue,
      'named by the assistant': [toSee, ...due.map(plan => plan.planAmountDue)].filter(
        sum => sum && !told.has(sum),
      ),
      'bills to pay on the first page': bills
        .slice(0, 10)
        .filter(({ displayPaymentBanner }) => displayPaymentBanner).length,
      'collected by autopay': kind === 'collected' ? toSee : 0,
      'latest bill': open?.invoiceAmtDue,
      'bills at another price than the offer names for their year': invoices.filter(
        ({ contractId, billFromDt, amount }) =>
          next && contractId === contract.contractNumber && amount !== offered(billFromDt),
      ),
      'on the gift card': amount(onCard),
      'points of this year': rewards?.rewardsTotal?.earnedPoints,
    }).toEqual({
      'total of the balance': sum(plans.map(plan => plan.planAmountDue)),
      'named by the assistant': [],
      'bills to pay on the first page': due.length,
      'collected by autopay':
        kind === 'collected'
          ? sum(schedules.flatMap(run => (toSee && run.apoIndicator === 'Y' ? run.amountToPay : [])))
          : 0,
      'latest bill': invoices.find(({ contractId }) => contractId === contract.contractNumber)?.amount,
      'bills at another price than the offer names for their year': [],
      'on the gift card': amount(rewards?.rewardsTotal?.redeemedAmount),
      'points of this year': sum(ofThisYear.map(({ activityPts }) => activityPts)),
    });
  },
);

test('care lies as many days back in January as in December', () => {
  // Only plans with this last day take part, as they don't end with the year. The list is made
  // once, so both dates are compared for the same plans.
  const running = everybody.filter(({ contract }) => contract.expirationDate === '2099-12-31');
  // Sets the clock, then measures how many days ago each of the last ten entries of a ledger was.
  const careOn = (monthAndDay: string) => {
    // The clock must be held before the ledger is read, as both the entries and `new Date()`
    // depend on today.
    holdClock(monthAndDay);
    return running.map(({ contract }) =>
      ledgerOf(contract.contractNumber ?? '')
        .slice(-10)
        .map(({ date }) => differenceInCalendarDays(new Date(), parseISO(date))),
    );
  };
  // On January 2, care from nine days ago has to be dated December 24 of the year before. A ledger
  // that stopped at the new year would give other distances here.
  expect(careOn('01-02')).toEqual(careOn('12-20'));
});

test('nobody is reminded of the check-up that they have had this year', () => {
  const reminded = members.flatMap(member =>
    member.plans.filter(({ contract }) => {
      const memory = memoryOf(member);
      // Tasks are made for the plan that the memory has open, so each plan is opened before its
      // tasks are read.
      rememberOpenPlan(memory, contract);
      return homeTasks({ member, memory }).some(({ taskId }) => taskId === 'checkup');
    }),
  );
  // Looks for a check-up in the ledger itself, which is the source to compare the reminders with.
  // Care from last year doesn't count, so a reminder is fine then.
  const hasHadIt = ({ contract }: Plan) =>
    ledgerOf(contract.contractNumber ?? '').some(
      ({ date, person, lines }) =>
        person === 0 && date >= newYear() && lines.some(({ service }) => service === 'checkup'),
    );
  // If nobody were reminded, the next line would pass without checking anything.
  expect(reminded.length).toBeGreaterThan(0);
  expect(reminded.filter(hasHadIt)).toEqual([]);
});

test.each(everybody.map(({ member, contract }) => [member.userId, contract] as const))(
  'a benefit that two lists of %s name costs the same in both',
  async (userId, { contractNumber }) => {
    // The cast is enough because `asking` reads only `userId`.
    const ask = asking({ userId } as DemoMember);
    await ask(sessionOperations.setInterstitialContext, { contractNumber });
    const { memberBenefit = [] } = (await ask(benefitOperations.getBenefits)).data ?? {};
    // Prices are turned into text so that they can be compared with `!==`, which would tell apart
    // two equal objects.
    const priced = memberBenefit
      .flatMap(({ childBenefit = [] }) => childBenefit)
      .map(benefit => [nameOf(benefit), JSON.stringify(benefit.value)] as const);
    // For a repeated name the map keeps the last price. If a name comes first with $0 and then
    // with $10, the map has $10 and the first entry is reported.
    const prices = new Map(priced);
    expect(priced.filter(([name, price]) => prices.get(name) !== price)).toEqual([]);
  },
);

/**
 * Plans that end after today. One without a last day is left out, because an empty text sorts
 * before any date.
 */
const running = everybody.filter(({ contract: { expirationDate = '' } }) => expirationDate > day());

test.each(running.map(one => [one.member.userId, one.contract.planName, one] as const))(
  'every kind of care costs %s with "%s" the same, wherever they read of it',
  async (_userId, _plan, { member, contract }) => {
    const ask = asking(member);
    await ask(sessionOperations.setInterstitialContext, { contractNumber: contract.contractNumber });
    expect(await wrongPrices(ask, { member, memory: memoryOf(member) })).toEqual([]);
  },
);

// Members' own words in both languages, each with the kind of care that all three places should
// understand. Different words may lead to the same kind.
test.each<[string, KindName]>([
  ['new glasses', 'glasses'],
  ['hearing aids for my dad', 'hearingAids'],
  ['travel vaccines', 'travelShot'],
  ['IVF', 'fertility'],
  ['birth control', 'birthControl'],
  ['a massage', 'massage'],
  ['sleep apnea machine', 'equipment'],
  ['bomba de insulina', 'equipment'],
  ['wisdom teeth out', 'toothRemoval'],
  ['sacarme una muela', 'toothRemoval'],
  ['having a baby', 'birth'],
])(
  'who writes "%s" reads of the same care (%s) in benefits, in the search and from the assistant',
  async (text, kind) => {
    const ask = asking({ userId: 'ada' } as DemoMember);
    // The answer can be the number -1 instead of an object. The benefit is undefined then, and the
    // comparison fails with the other two results still shown.
    const found = await ask(benefitOperations.getKeywordSearch, text);
    const search = { term: text, language: 'en', distance: 20, latitude: '', longitude: '' } as const;
    // Only the first suggestion counts, so the right care must be at the top.
    const { terms: [term] = [] } = await ask(findCareChoiceOperations.getEpsPredictiveSearch, search);
    // The search suggests procedures and specialties, which have separate lists. Both lead to a
    // `care`, and that is what makes them comparable.
    const sought = term?.type === 'procedure' ? procedureOf(term.code) : specialtyOf(term?.id);
    expect({
      benefit: found === -1 ? undefined : found.data?.suggestions[0]?.categoryValue,
      search: sought?.care,
      assistant: topicFor(`how much is ${text}`)?.kind,
    }).toEqual({ benefit: kindOfCare(kind).name.en, search: kind, assistant: kind });
  },
);

// Members who have no plan of their own, and only act for others, are left out.
test.each(withAccount.filter(({ plans }) => plans.length).map(member => [member.userId, member] as const))(
  'letters tell %s nothing else of autopay than the payments',
  async (_userId, member) => {
    const letters = letterBoxOf({ member, memory: memoryOf(member) }).conversations.flatMap(
      ({ letters }) => letters,
    );
    const { planDetails = [] } = (await asking(member)(paymentOperations.getAccountBalances)).data ?? {};
    const isTold = letters.some(({ text }) => /We collect your premium/.test(text));
    // Fails only if a letter speaks of collecting the premium while none of the plans has autopay
    // on. One plan with autopay is enough, and without such a letter the payments don't matter.
    // `every` is true for an empty list, so such a letter also fails for a member without any plan
    // in the balance.
    expect(isTold && planDetails.every(({ scheduledAPO }) => scheduledAPO?.enabled !== 'Y')).toBe(false);
  },
);

test.each([
  ['appeals', appealOperations.getAppeals],
  ['prior authorizations', authorizationOperations.getAuthorizationsList],
] as const)('closed %s are also found by how they ended, as their cards say it', async (_list, operation) => {
  const ask = asking({ userId: 'ada' } as DemoMember);
  // An empty list of statuses asks for everything, which the loop below uses to find the expected
  // entries itself.
  const listed = async (status: string[]) => (await ask(operation, { status, range: [0, 200] })).data ?? [];
  for (const decision of ['Approved', 'Denied']) {
    const found = await listed([decision]);
    // The decision may be in either of two fields, so an entry counts if one of them has it. The
    // filter of the back end has to look at both too.
    const shown = (await listed([])).filter(one => [one.status, one.serviceDecision].includes(decision));
    // Compares the order as well: filtering must not rearrange the list.
    expect(found.map(({ id }) => id)).toEqual(shown.map(({ id }) => id));
  }
});

test('every phone number in the texts is one of the plan’s', () => {
  // Numbers are compared exactly as written, so the same number with and without its "1-" counts
  // as two.
  const known = new Set(Object.values(phones).map(({ number }) => number));
  // Searches the whole tree of each language as one text, so new texts are included without a
  // change here.
  const told = Object.values(texts).flatMap(
    tree => JSON.stringify(tree).match(/\b(?:1-)?\d{3}-\d{3}-\d{4}\b/g) ?? [],
  );
  expect(told.filter(number => !known.has(number))).toEqual([]);
});

test('every P.O. box in the texts is one of the plan’s', () => {
  const known = Object.values(addresses).map(({ box }) => box);
  // Takes all digits after the words, so a number that is cut short or has one digit too many
  // isn't mistaken for a known box.
  const told = JSON.stringify(texts).match(/P\.O\. Box \d+/g) ?? [];
  expect(told.filter(box => !known.includes(box))).toEqual([]);
});
