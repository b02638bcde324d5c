/** @jest-environment node */
import { aboutMemberOperations } from '../../src/services/member/aboutMember';
import { accumulatorOperations } from '../../src/services/member/accumulators';
import { appealOperations } from '../../src/services/member/appeals';
import { authorizationOperations } from '../../src/services/member/authorizations';
import { careLaunchpadOperations } from '../../src/services/member/careLaunchpad';
import { careTeamOperations } from '../../src/services/member/careTeam';
import { chatOperations } from '../../src/services/member/chat';
import { claimOperations } from '../../src/services/member/claims';
import { costOperations } from '../../src/services/member/costs';
import { estimateOperations } from '../../src/services/member/estimates';
import { featureInitOperations } from '../../src/services/member/featureInit';
import { idCardOperations } from '../../src/services/member/idCard';
import { onboardingOperations } from '../../src/services/member/onboarding';
import { rewardsOperations } from '../../src/services/member/rewards';
import { sessionOperations } from '../../src/services/member/session';
import { statementOperations } from '../../src/services/member/statements';
import { preBillOperations } from '../../src/services/older/prebill';
import { answered, memberAsks } from '../askForTest';
import { providerNamed } from '../care/providers';
import { forgetAll, memoryOf } from '../memory';
import { rewardsOf } from '../rewards/books';
import { words } from '../words';
import { day } from './days';
import { type DemoMember, members } from './members';

afterEach(forgetAll);

/** Gus helps Ada, who shares her plan with her husband Ben and their child Cleo. */
async function asksFor(userId: string, contractNumber = 'C1001') {
  const ask = memberAsks(userId);
  await answered(ask, sessionOperations.setInterstitialContext, { contractNumber });
  return ask;
}

const namesOf = (records: readonly { memberFname?: string }[] = []) =>
  [...new Set(records.map(({ memberFname = '' }) => memberFname.split(' ')[0]))].sort();

test.each([
  ['ada', ['Ada', 'Ben', 'Cleo']],
  ['gus', ['Ada', 'Cleo']],
])('%s sees what is of %j', async (userId, names) => {
  const ask = await asksFor(userId);
  const range: [number, number] = [1, 500];
  const claims = await answered(ask, claimOperations.getClaimsList, { range });
  expect(namesOf(claims.data)).toEqual(names);
  const authorizations = await answered(ask, authorizationOperations.getAuthorizationsList, { range });
  expect(names).toEqual(expect.arrayContaining(namesOf(authorizations.data)));
  const appeals = await answered(ask, appealOperations.getAppeals, { range });
  expect(names).toEqual(expect.arrayContaining(namesOf(appeals.data)));
  const cards = await answered(ask, idCardOperations.getIdCard, {});
  expect(cards.data?.map(({ memberFirstName }) => memberFirstName?.split(' ')[0])).toEqual(names);
  const [taxForm] = (await answered(ask, statementOperations.getAllTaxStatements, {})).data ?? [];
  const taxStatementId = taxForm?.formId ?? '';
  const files = [
    (await answered(ask, idCardOperations.downloadIDCards, {})).data?.pdfBytes,
    (await answered(ask, chatOperations.chatBotIdCardPdfContent, {})).data?.pdfBytes,
    (await answered(ask, statementOperations.getTaxStatementsDetailById, { taxStatementId })).data?.pdf,
  ];
  for (const file of files) {
    const text = Buffer.from(file ?? '', 'base64').toString('latin1');
    expect(['Ada', 'Ben', 'Cleo', 'Gus'].filter(name => text.includes(name))).toEqual(names);
  }
  const start = await answered(ask, accumulatorOperations.getAccumulatorsInit);
  expect(start.data?.relationships?.map(({ firstName }) => firstName?.split(' ')[0])).toEqual(names);
});

test('who helps somebody gets no answer about another adult on the plan, nor the family’s sums', async () => {
  const gus = await asksFor('gus');
  const { key } = providerNamed('Dr. Nadia Brandt');
  const answers = await Promise.all([
    gus(accumulatorOperations.getAccumulators, { personNum: '02' }),
    gus(accumulatorOperations.getAccumulatorGraphData, { personNumber: '02' }),
    gus(careTeamOperations.getMyCareTeam, { personNo: '02' }),
    gus(costOperations.postCostDetails, { providerKey: key, partyId: 'C1001-02' }),
    gus(aboutMemberOperations.getMyAccountRELD, { personNumber: '02' }),
    gus(aboutMemberOperations.getLanguagePref, { personNo: '02' }),
    gus(aboutMemberOperations.updateEthnicityRace, {
      request: [{ type: 'Race', selectedCode: '1', personNumber: '02' }],
    }),
  ]);
  expect(answers.map(({ status }) => status)).toEqual(answers.map(() => 451));
  const { data } = await answered(gus, accumulatorOperations.getAccumulators, { personNum: '' });
  const tour = await answered(gus, onboardingOperations.getExploreMyPlanInit);
  for (const groups of [data?.deductibles, tour.data?.accumulators?.deductibles]) {
    expect(groups).not.toEqual([]);
    expect(groups?.filter(group => /family/i.test(group?.key ?? ''))).toEqual([]);
  }
  const price = await answered(gus, costOperations.postCostDetails, { providerKey: key });
  expect(price.inNetworkMemberDeductible).toBeDefined();
  expect(price.inNetworkFamilyDeductible).toBeUndefined();
});

test('who helps somebody sees what another adult has earned once the year is over, and not what for', async () => {
  const gus = await asksFor('gus');
  const thisYear = Number(day().slice(0, 4));
  const heard = async () =>
    JSON.stringify([
      await answered(gus, rewardsOperations.postNewRewards, { range: [0, 50] }),
      await answered(gus, careLaunchpadOperations.getCareLaunchRewardsRequest),
      await answered(gus, rewardsOperations.getRewardsRequest),
      await answered(gus, rewardsOperations.postRewardsCallRequest, { year: `${thisYear}`, month: '12' }),
    ]);
  const before = await heard();
  const ada = members.find(({ userId }) => userId === 'ada') as DemoMember;
  const book = rewardsOf({ member: ada, memory: memoryOf(ada) });
  const earn = (date: string) => {
    const name = words('Flu shot', 'Vacuna contra la gripe');
    book.earned = [...book.earned, { name, person: 'Ben', date, points: 700, paidIn: 'points' }];
  };
  earn(day());
  expect(await heard()).toBe(before);
  // What she redeems includes his points, which the amount mustn't reveal.
  const list = async () => (await answered(gus, rewardsOperations.postNewRewards, { range: [0, 50] })).data;
  const left = (await list())?.rewardsTotal?.availableToRedeem;
  await answered(await asksFor('ada'), rewardsOperations.rewardsRedemption, {
    redeemGiftCard: true,
  } as const);
  expect((await list())?.redeemedRewards?.[0]?.amountRedeemed).toBe(left);
  earn(day({ years: -2 }));
  const data = await list();
  expect(data?.rewardsActivity?.at(-1)).toMatchObject({
    activityName: 'Somebody else on the plan',
    activityDate: `${thisYear - 2}-01-01`,
    activityPts: '700',
  });
});

test.each([
  ['who may act for a member', 'gus', 'C1001', 200],
  ['who may only look at a plan', 'fay', 'C1002', 451],
])(
  '%s: what the member has answered about themselves (%s, %s) gets %d',
  async (_who, userId, plan, status) => {
    const ask = await asksFor(userId, plan);
    const init = await answered(ask, featureInitOperations.getFeatureInit, {
      classRoute: '/accountmanagement',
    });
    const isHidden = /"demographicInformation"[^}]*"access":false/.test(JSON.stringify(init));
    const answers = [
      await ask(aboutMemberOperations.getMyAccountRELD, {}),
      await ask(aboutMemberOperations.getMyAccountRELD, { personNumber: '01' }),
      await ask(aboutMemberOperations.getEducationLevel),
    ];
    expect(answers.map(one => one.status)).toEqual(answers.map(() => status));
    expect(isHidden).toBe(status === 451);
  },
);

test('who may only look at a plan appeals nothing, orders no card and renews nothing', async () => {
  const fay = memberAsks('fay');
  const { data: [claim] = [] } = await answered(fay, claimOperations.getClaimsList, { range: [0, 0] });
  const appeal = {
    memberDetails: { firstName: 'Bea', lastName: 'Sample', productName: '', contractNumber: 'C1002' },
    type: '',
    claimNumber: claim?.id ?? '',
    generalComments: 'Please look at it again',
    serviceStartDate: '',
    attachmentDetails: [],
  };
  const answers = await Promise.all([
    fay(appealOperations.getSubmitAppeal, { caseDetails: [{ case: appeal }] }),
    fay(idCardOperations.getIdCardByMail, { AddressLine1: '1 Harbor Street' }),
    fay(preBillOperations.messageCenter),
  ]);
  expect(answers.map(({ status }) => status)).toEqual([451, 451, 451]);
});

test.each([
  ['who may only look at a plan', 'fay', 'bea', 'C1002'],
  ['who doesn’t see everybody on a plan', 'gus', 'ada', 'C1001'],
])('%s works out prices apart from the member’s own estimates', async (_who, helperId, memberId, plan) => {
  const paths = ['SET128', 'SET130'].map(id => ({
    language: 'en',
    setId: id,
    carepathId: id,
    estimate: 'A',
  }));
  const [helper, member] = [await asksFor(helperId, plan), await asksFor(memberId, plan)];
  const { getSosSetDefaultsRequest: begin, getSosPreCheckSetDefaultsRequest: look } = estimateOperations;
  const keptBy = async (ask: typeof helper) =>
    (await Promise.all(paths.map(path => answered(ask, look, path)))).map(kept => kept.listOfEstimates);
  await answered(helper, begin, paths[0]);
  await answered(member, begin, paths[1]);
  expect(await keptBy(helper)).toEqual([['A'], []]);
  expect(await keptBy(member)).toEqual([[], ['A']]);
});
