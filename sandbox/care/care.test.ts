/** @jest-environment node */
import { holdClock } from '../../src/app/clockForTest';
import { careTeamOperations } from '../../src/services/member/careTeam';
import { contactOperations } from '../../src/services/member/contactData';
import { costOperations } from '../../src/services/member/costs';
import { delegateOperations } from '../../src/services/member/delegates';
import { doctorMatchOperations } from '../../src/services/member/doctorMatch';
import { estimateOperations } from '../../src/services/member/estimates';
import { findCareOperations, type ProviderSearch } from '../../src/services/member/findCare';
import { findCareChoiceOperations } from '../../src/services/member/findCareChoices';
import { onboardingOperations } from '../../src/services/member/onboarding';
import { providerOperations } from '../../src/services/member/providers';
import { reviewOperations } from '../../src/services/member/reviews';
import { sessionOperations } from '../../src/services/member/session';
import { answered, memberAsks } from '../askForTest';
import { day, startOfMonth } from '../members/days';
import { forgetAll } from '../memory';
import { postOf } from '../post/post';
import { plain } from '../writing';
import { conditions } from './conditions';
import { providerNamed, providers } from './providers';
import { numbersOf } from './records';
import { find } from './search/find';
import { placeNamed } from './search/places';

const ada = memberAsks('ada');

afterEach(forgetAll);

const atHome = { language: 'en', distance: 20, latitude: 38.41, longitude: -75.64, networks: 'KXH1,DC' };

test.each([
  ['knee pain', 'Orthopedics'],
  ['I need a kne doctor near me', 'Orthopedics'],
  ['me duele la espalda', 'Physical therapy'],
  ['cardiologo', 'Cardiology'],
  ['dermatoligist', 'Dermatology'],
  ['orthopaedics', 'Orthopedics'],
  ['physio', 'Physical therapy'],
  ['teeth cleaning', 'General dentistry'],
  ['depresión', 'Counseling and therapy'],
  ['having a baby', 'Obstetrics and gynecology'],
  ['sore throat', 'Family medicine'],
  ['quit drinking', 'Addiction counseling'],
  ['blood test', 'Laboratory'],
  ['azúcar alta', 'Endocrinology'],
  ['my kid has a fever', 'Pediatrics'],
  ['a doctor who speaks Spanish', 'Family medicine'],
  ['24 hour pharmacy', 'Pharmacy'],
  ['heart doctor', 'Cardiology'],
  ['heart attack', 'Emergency room'],
  ["can't breathe", 'Emergency room'],
  ['I want to die', 'Psychiatry'],
  ['quitarme la vida', 'Psychiatry'],
  ['sudden blindness', 'Emergency room'],
  ['doctor me muero', 'Emergency room'],
  ['hearing aid', 'Audiology'],
  ['therapist', 'Counseling and therapy'],
  ['glaucoma', 'Ophthalmology'],
  ['labor and delivery', 'Obstetrics and gynecology'],
  ['doctor del corazón', 'Cardiology'],
  ['dr knee', 'Orthopedics'],
  ['my son needs glasses', 'Optometry'],
  ['my baby has a rash', 'Pediatrics'],
  ['terapeuta por video', 'Counseling and therapy'],
  ['i need a physical', 'Family medicine'],
  ['dentista para mi hija', 'General dentistry'],
  ['doctor for my son', 'Pediatrics'],
])('%j finds %s first', async (term, expected) => {
  const { terms = [] } = await answered(ada, findCareChoiceOperations.getPredictiveSearch, {
    ...atHome,
    term,
  });
  expect(terms.find(({ type }) => type === 'specialty')?.term).toBe(expected);
});

test.each([
  ['root canal', 'procedure', 'Root canal'],
  ['sacar una muela', 'procedure', 'Tooth removal'],
  ['pap smear', 'procedure', 'Pap test'],
  ['mammogr', 'procedure', 'Mammogram'],
  ['a flu shot near me', 'procedure', 'Flu shot'],
  ['nutriólogo', 'specialty', 'Nutrition'],
  ['shrink', 'specialty', 'Psychiatry'],
  ['invisalign', 'specialty', 'Orthodontics'],
  ['strep test', 'specialty', 'Laboratory'],
  ['terapia del habla', 'specialty', 'Speech therapy'],
  ['rehab', 'specialty', 'Physical medicine and rehabilitation'],
  ['the home aide is hitting my mother', 'specialty', 'Counseling and therapy'],
])('%j is a %s where prices stand beside who does it: %s', async (term, type, name) => {
  const { terms = [] } = await answered(ada, findCareChoiceOperations.getEpsPredictiveSearch, {
    ...atHome,
    networks: ['KXH1', 'DC'],
    term,
  });
  expect(terms[0]).toMatchObject({ type, term: name });
});

const suggestionsFor = (term: string) =>
  answered(ada, findCareChoiceOperations.getPredictiveSearch, { ...atHome, networks: '', term });

test('a word that is known brings nothing that is merely spelt like it', async () => {
  const { terms = [] } = await suggestionsFor('heart');
  const names = terms.map(({ term }) => term).join();
  expect(names).toMatch(/Cardiology.*Heart failure/);
  expect(names).not.toMatch(/Hearing|Mental|Teeth/);
});

const surnames = [...new Set(providers.flatMap(({ person }) => person?.last ?? []))];

test.each([
  ['surname', (last: string) => last],
  ['title and surname', (last: string) => `Dr. ${last}`],
  ['surname without accents', (last: string) => plain(last)],
])('nobody is taken for an illness by their %s, and all of that name are found', async (_how, write) => {
  const wrong = [];
  for (const last of surnames) {
    const { terms } = await suggestionsFor(write(last));
    const found = find({ name: write(last) }).map(({ provider }) => provider.person?.last);
    const all = providers.filter(({ person }) => person?.last === last);
    if (terms?.length || found.length !== all.length || found.some(name => name !== last)) wrong.push(last);
  }
  expect(wrong).toEqual([]);
});

test.each([
  'Ahmed',
  'Guzman',
  'Dr. Violette',
  'Wang',
  'hearing aid',
  'psych',
  'nursing home',
  'hurt',
  'voice',
])('"%s" names nothing that would hurt', async text => {
  const delicate = conditions.filter(({ isDelicate }) => isDelicate).map(({ name }) => name.en);
  const { terms = [] } = await suggestionsFor(text);
  expect(terms.map(({ term }) => term).filter(term => delicate.includes(term))).toEqual([]);
});

test.each([
  ['dr okafr', 'Dr. Ruth Okafor'],
  ['is dr. okafor in my network', 'Dr. Ruth Okafor'],
  ['cita con la doctora ferrer', 'Dr. Lucía Ferrer'],
  ['A. Whitlock', 'Dr. Alice Whitlock'],
  ['doc mansoor', 'Dr. Noor Mansour'],
])('"%s" finds %s, among the suggestions as in the list', async (term, name) => {
  const { terms, providers = [] } = await suggestionsFor(term);
  const [first] = find({ name: term }).sort((one, other) => (other.likeness ?? 0) - (one.likeness ?? 0));
  expect([terms, providers[0]?.name, first?.provider.name]).toEqual([[], name, name]);
});

const list = async (search: ProviderSearch, send = ada) =>
  (await answered(send, findCareOperations.getEpsFindCareProvidersList, search)).provider ?? {};

test('pages follow each other without gaps or doubles, in the order asked for', async () => {
  const search: ProviderSearch = { categoryCode: '01', networkList: 'KXH1', sortColumn: 'DISTANCE' };
  const pages = [];
  for (const start of [1, 11, 21]) pages.push(await list({ ...search, start, end: start + 9 }));
  const found = pages.flatMap(({ providerList = [] }) => providerList);
  expect(new Set(found.map(({ providerKey }) => providerKey)).size).toBe(30);
  const miles = found.flatMap(({ distance }) => distance ?? []);
  expect(miles).toEqual([...miles].sort((one, other) => one - other));
  const { totalCount = 0 } = pages[0] ?? {};
  expect((await list({ ...search, start: totalCount, end: totalCount + 9 })).providerList).toHaveLength(1);
  await expect(list({ ...search, sortColumn: 'WAIT' })).rejects.toThrow('400');
});

test('who looks for their own doctor sees those of their age first', async () => {
  const search: ProviderSearch = { categoryCode: '01', networkList: 'KXH1' };
  const firstFor = async (personNo: string) =>
    ((await list({ ...search, personNo })).providerList ?? []).map(
      ({ primarySpecialty }) => primarySpecialty,
    );
  expect(await firstFor('01')).not.toContain('Pediatrics');
  expect(await firstFor('03')).toContain('Pediatrics');
});

test('the older search reads the same wishes from a query', async () => {
  const { provider } = await answered(ada, findCareOperations.getFindCareProvidersList, {
    categoryCode: '02',
    subCategoryCode: '007',
    gender: 'F',
    providerLanguage: 'IBO',
    acceptingPatientsIndicator: false,
    start: 1,
    end: 10,
  });
  expect(provider?.providerList?.map(({ displayName }) => displayName)).toContain('Dr. Ruth Okafor');
  expect(provider?.providerList?.every(({ gender }) => gender === 'F')).toBe(true);
});

test('who has an illness finds everybody who treats it, not only the first kind of doctor', async () => {
  const { providerList = [] } = await list({
    categoryCode: '02',
    conditionSpecialtyList: ['E03', '011'],
    end: 500,
  });
  const kinds = new Set(providerList.map(({ primarySpecialty }) => primarySpecialty));
  expect([...kinds].sort()).toEqual(['Endocrinology', 'Internal medicine']);
});

test('a center for scans has a price for each of them, and none for coming', async () => {
  const centers = await list({ categoryCode: '05', networkList: 'KXH1' });
  expect(centers.providerList?.[0]).toMatchObject({
    estimatedCostShare: null,
    dependsOn: 'Price depends on the scan',
  });
});

test('prices of a procedure come step by step, and stay', async () => {
  const search: ProviderSearch = { procedurecode: '30410', searchTerm: { code: '30410', type: 'procedure' } };
  const first = await list(search);
  expect(first.providerList?.some(({ estimatedCostShare }) => estimatedCostShare === null)).toBe(true);
  const { hash } = first;
  const progress = [];
  for (let look = 0; look < 2; look += 1)
    progress.push(await answered(ada, findCareOperations.getCostLoader, { hash }));
  expect(progress.map(({ max, progress: done }) => max === done)).toEqual([false, true]);
  const last = await list({ ...search, sortColumn: 'COST' });
  expect(last.hash).toBeUndefined();
  const costs = last.providerList?.map(({ estimatedCostShare }) => estimatedCostShare) ?? [];
  expect(costs.every(cost => typeof cost === 'number' && cost >= 375)).toBe(true);
});

test('a price says how it uses up what the spending page leaves of the deductible', async () => {
  holdClock('12-20');
  const [imaging] = (await list({ providerName: 'Calvera Imaging Center' })).providerList ?? [];
  const costs = await answered(ada, costOperations.postCostDetails, {
    providerKey: imaging?.providerKey,
    procedureCode: '30410',
  });
  const { totalCost, estimatedCostShare, inNetworkMemberDeductible } = costs;
  expect(inNetworkMemberDeductible).toEqual({ max: 1500, firstBar: 1125, secondBar: 375 });
  expect(estimatedCostShare).toBeCloseTo(375 + 0.2 * (Number(totalCost) - 375));
});

test('an office that is not on the map is as far as its part of the town', () => {
  const near = (zipCode: string) => find({ from: placeNamed(zipCode), miles: 20, state: 'KX' });
  expect(near('80410')).toEqual([]);
  expect(near('90012').some(({ miles }) => miles === undefined)).toBe(true);
});

test('a doctor in another state costs the same in the list, on their page and beside others', async () => {
  const { provider, hashValue } = await answered(ada, findCareOperations.getOosFindCareRequest, {
    zipCode: '80410',
    typeOfSearch: '01',
    language: 'en',
  });
  const [doctor] = provider?.providerList ?? [];
  const providerKey = doctor?.providerKey ?? '';
  const { finalCostEstimate } = await answered(ada, findCareOperations.getOosFinalCostRequest, {
    providerKey,
    hash: hashValue,
  });
  const { estimatedCostShare } = await answered(ada, costOperations.postCostDetails, { providerKey });
  const { providers } = await answered(ada, providerOperations.postOosCompareProviders, {
    providers: [{ providerKey, addressKey: '', providerType: '', addressLine1: '' }],
    language: 'en',
    applicationId: 'MWS',
    compareType: 'provider',
    hashValue: '',
    procedureCode: '',
  });
  expect(finalCostEstimate).toBe(20);
  expect(estimatedCostShare).toBe(20);
  expect(providers?.[0]?.costDetails?.at(-1)?.amount).toBe('20.00');
});

test('a review that was sent stands first and counts, a reported one stays until somebody has read it', async () => {
  const [doctor] = (await list({ providerName: 'Okafor' })).providerList ?? [];
  const which = { providerNumber: doctor?.providerFivePartKeys?.providerNumber };
  const read = async () =>
    (await answered(ada, reviewOperations.getProviderStarRatingReviews, which)).patientReviews?.reviews ?? [];
  const before = await read();
  await answered(ada, reviewOperations.getSubmitStarRating, {
    ...which,
    headline: 'Kind',
    experienceRating: 5,
  });
  const reviewId = before[0]?.reviewId ?? '';
  await answered(ada, reviewOperations.putStarRatingReviewsUpdate, {
    ...which,
    reviewId,
    reviewFlag: 'flagged',
  });
  const after = await read();
  expect(after[0]).toMatchObject({ headline: 'Kind', reviewDate: day() });
  expect(after.slice(1)).toEqual(before);
});

const teamOf = async (send = ada) => (await answered(send, careTeamOperations.getMyCareTeam, {})).data ?? {};

/** The number of a doctor who accepts new patients. */
async function doctorOf(specialty: string) {
  const search = { categoryCode: '01', networkList: 'KXH1', acceptingPatientsIndicator: 'OP', end: 60 };
  const { providerList = [] } = await list(search);
  return providerList.find(({ primarySpecialty }) => primarySpecialty === specialty)?.ostrelcProviderID;
}

const firstOfNextMonth = () => startOfMonth(1);

test.each([
  ['the first of next month', firstOfNextMonth(), undefined],
  [
    'the same day as calendars write it',
    firstOfNextMonth().replace(/(....)-(..)-(..)/, '$2/$3/$1'),
    undefined,
  ],
  ['the middle of a month', firstOfNextMonth().replace(/..$/, '15'), '101119'],
])('an HMO member gets a new doctor from %s', async (_day, requestEffectiveDate, refusal) => {
  const { ok, data } = await ada(careTeamOperations.addHMO, {
    ostrelcvProviderId: await doctorOf('Family medicine'),
    requestEffectiveDate,
  });
  expect([ok, ok ? undefined : data?.responseCode]).toEqual([!refusal, refusal]);
  const { primaryCarePhysician = [] } = await teamOf();
  expect(primaryCarePhysician.filter(({ isUpcomingPCP }) => isUpcomingPCP)).toHaveLength(refusal ? 0 : 1);
  expect(primaryCarePhysician.find(({ isCurrentPCP }) => isCurrentPCP)?.displayName).toBe('Dr. Nadia Brandt');
});

const wishes = {
  applicationId: 'PDM',
  cipId: '',
  start: 1,
  end: 10,
  address: '',
  sortColumn: 'PROGRAM',
  sortType: 'ASCENDING',
  providerStarRatingRequested: true,
  officeHoursRequired: true,
  latitude: '',
  longitude: '',
} as const;

test.each([
  ['ALL', 'Family medicine'],
  ['038', 'Pediatrics'],
])('who asks for %s is shown %s first: a doctor for children only when asked for', async (field, first) => {
  const { providerList } = await answered(ada, doctorMatchOperations.getMatchResults, {
    ...wishes,
    language: 'en',
    categoryCode: '01',
    subCategoryCode: field,
    languageType: 'SPA',
    gender: 'F',
    officeHours: 'evening',
    searchRange: 5,
    networklist: ['KXH1'],
  });
  expect(providerList?.[0]?.primarySpecialty).toBe(first);
});

test('who has just joined can have a doctor from the plan’s first day', async () => {
  const ivo = memberAsks('ivo');
  const { ok } = await ivo(careTeamOperations.addHMO, {
    ostrelcvProviderId: await doctorOf('Family medicine'),
    requestEffectiveDate: startOfMonth(0),
  });
  expect(ok).toBe(true);
});

test.each([
  ['an adult', '01', 400],
  ['a child', '03', 200],
])('who wants a doctor for children for %s (%s) reads %i', async (_who, personNumber, expected) => {
  const { status } = await ada(careTeamOperations.addHMO, {
    ostrelcvProviderId: await doctorOf('Pediatrics'),
    requestEffectiveDate: startOfMonth(1),
    personNumber,
  });
  expect(status).toBe(expected);
});

test('a doctor whom a member chose stays at the office that the member chose', async () => {
  const hope = memberAsks('hope');
  const { key, offices } = providerNamed('Dr. Marisol Villanueva');
  await answered(hope, careTeamOperations.addPPO, { providerId: key, addressKey: offices[1]?.key });
  const { data } = await answered(hope, careTeamOperations.getMyCareTeam, {});
  expect(data?.primaryCarePhysician?.map(({ providerLocationKey }) => providerLocationKey)).toEqual([
    offices[1]?.key,
  ]);
});

test('the same holds in an HMO, whose requests name the office by its number alone', async () => {
  const ivo = memberAsks('ivo');
  const provider = providerNamed('Dr. Minho Kwon');
  const [, office = provider.offices[0]] = provider.offices;
  const { ostrelcProviderID, tarnellAssignedSuffixNumber } = numbersOf(provider, office);
  await answered(ivo, careTeamOperations.addHMO, {
    ostrelcvProviderId: ostrelcProviderID,
    tarnellAssignedSuffixNumber,
    requestEffectiveDate: startOfMonth(1),
  });
  const { data } = await answered(ivo, careTeamOperations.getMyCareTeam, {});
  expect(data?.primaryCarePhysician?.at(-1)?.providerLocationKey).toBe(office.key);
});

test('nobody sees a doctor first before the plan pays them', async () => {
  const [winslow] = (await list({ providerName: 'Clara Winslow' })).providerList ?? [];
  const tooEarly = [0, 1].map(startOfMonth).filter(start => start < (winslow?.effectiveDate ?? ''));
  const { status } = await ada(careTeamOperations.addHMO, {
    ostrelcvProviderId: winslow?.ostrelcProviderID,
    requestEffectiveDate: tooEarly.at(-1),
  });
  expect(status).toBe(400);
});

test('who acts for a member changes what the member sees', async () => {
  const gus = memberAsks('gus');
  await answered(gus, sessionOperations.setInterstitialContext, { contractNumber: 'C1001' });
  const [keeps] = (await teamOf()).providers ?? [];
  await answered(gus, careTeamOperations.deleteFavoriteProvider, { providerKey: keeps?.providerKey });
  const { providers = [] } = await teamOf();
  expect(providers.map(({ providerKey }) => providerKey)).not.toContain(keeps?.providerKey);
});

test('who acts for a member decides neither where codes go nor who else gets in', async () => {
  const gus = memberAsks('gus');
  await answered(gus, sessionOperations.setInterstitialContext, { contractNumber: 'C1001' });
  const friend = {
    firstName: 'Gus',
    lastName: 'Sample',
    email: 'gus@elsewhere.example',
    phoneNum: '2025550199',
    relationship: 'Friend',
    emergencyContact: false,
    privacySetting: 'edit' as const,
  };
  const answers = await Promise.all([
    gus(contactOperations.getVerifyEmailAddress, { emailAddress: 'gus@elsewhere.example' }),
    gus(contactOperations.getVerifyMobileNumber, { phoneNumber: '2025550199', phoneType: 'MOB' }),
    gus(contactOperations.getAddressUpdate, { addressLine1: '1 Elsewhere Ave' }),
    gus(careTeamOperations.putMyCareTeamUpdate, { friendsandfamily: friend }),
    gus(careTeamOperations.updateCareTeam, { friendsandfamily: friend }),
  ]);
  expect(answers.map(({ status }) => status)).toEqual(answers.map(() => 451));
});

test('no pharmacy is near a home that is on no map', async () => {
  const dina = memberAsks('dina');
  await answered(dina, sessionOperations.setInterstitialContext, { contractNumber: 'C1004' });
  const question = {
    language: 'en' as const,
    address: null,
    categoryCode: '07',
    applicationId: 'MWS',
    cipId: null,
  };
  const near = async (member: typeof ada) =>
    (await answered(member, onboardingOperations.getUrgentCarePharmacy, question)).data?.provider
      ?.providerList;
  expect(await near(ada)).toHaveLength(2);
  expect(await near(dina)).toEqual([]);
});

test('who may only look sees the care team and changes nothing', async () => {
  const fay = memberAsks('fay');
  const { providers = [] } = await teamOf(fay);
  expect(providers.length).toBeGreaterThan(0);
  const { status } = await fay(careTeamOperations.deleteFavoriteProvider, {
    providerKey: providers[0]?.providerKey,
  });
  expect(status).toBe(451);
  expect((await teamOf(fay)).providers).toHaveLength(providers.length);
});

test('who may act for a member may do so as long and as far as the member wants', async () => {
  const [bea, fay] = [memberAsks('bea'), memberAsks('fay')];
  const [friend] = (await teamOf(bea)).friendsAndFamily ?? [];
  const change = { relatedPartyId: friend?.id, privacySetting: 'edit' as const };
  await answered(bea, careTeamOperations.updateCareTeam, { friendsandfamily: change });
  expect((await answered(fay, sessionOperations.getDelegateConfig)).delegateAccess).toBe('edit');
  await answered(fay, sessionOperations.setInterstitialContext, { contractNumber: 'C1002' });
  for (const [expirationDate, status] of [
    [day({ days: -1 }), 451],
    [day(), 200],
  ] as const) {
    await answered(bea, careTeamOperations.updateCareTeam, {
      friendsandfamily: { ...change, expirationDate },
    });
    expect((await fay(careTeamOperations.getMyCareTeam, {})).status).toBe(status);
  }
  const odd = { ...change, expirationDate: { toString: 1 } } as never;
  expect((await bea(careTeamOperations.updateCareTeam, { friendsandfamily: odd })).status).toBe(400);
  await answered(bea, careTeamOperations.deleteMyCareProfile, { id: friend?.id ?? null });
  expect((await fay(careTeamOperations.getMyCareTeam, {})).status).toBe(451);
  expect((await answered(fay, sessionOperations.requestUserInterstitial)).delegations).toEqual([]);
  // She is told about each change, because somebody with her unlocked phone may have made it.
  expect(postOf({ memberNumber: 'KX1002' }).map(({ title }) => title)).toEqual([
    'Fay Sample can no longer see your plan',
    'From now on, Fay Sample can see and change your plan',
    'You changed what Fay Sample may do with your plan',
    'From now on, Fay Sample can see and change your plan',
  ]);
});

test('a helper whose last day has passed takes nobody’s place, and other things about them can change', async () => {
  const carl = memberAsks('carl');
  const change = async (relatedPartyId: string, changes: object) => {
    await carl(careTeamOperations.updateCareTeam, {
      friendsandfamily: { relatedPartyId, ...changes },
    } as never);
    return (await teamOf(carl)).friendsAndFamily?.find(({ id }) => id === relatedPartyId);
  };
  await change('F301', { expirationDate: day({ days: -1 }) });
  expect(await change('F303', { privacySetting: 'edit' })).toMatchObject({ privacySettings: 'edit' });
  expect(await change('F301', { relationShip: 'friend' })).toMatchObject({ relationship: 'friend' });
  expect(await change('F301', { expirationDate: null })).toMatchObject({ expirationDate: day({ days: -1 }) });
});

test('whom a member invites sees it at the next sign-in, and acts for them once they accept', async () => {
  const carl = memberAsks('carl');
  const accept = (helper = carl) =>
    answered(helper, delegateOperations.linkMemberToDelegate, {
      appId: '',
      source: '',
      invitingMemberEmailAddress: '',
      invitingMemberFirstName: 'Ada',
      invitingMemberLastName: 'Sample',
      invitingMemberNumber: 'KX1001',
      invitingMemberPartyId: 'P1001',
    });
  // Finding her card doesn't replace an invitation.
  expect((await accept()).responseCode).toBe('507');
  const person = { firstName: 'Carl', lastName: 'Sample', email: 'carl@example.com', phoneNum: '2025550103' };
  const invitation = { ...person, relationship: 'friend', emergencyContact: false };
  // She invites him twice.
  for (const privacySetting of ['view', 'edit'] as const)
    await answered(ada, careTeamOperations.putMyCareTeamUpdate, {
      friendsandfamily: { ...invitation, privacySetting },
    });
  const { delegations } = await answered(carl, sessionOperations.requestUserInterstitial);
  expect(delegations).toMatchObject([{ firstName: 'Ada', pendingInvitation: true }]);
  const now = Date.now();
  jest.useFakeTimers({ advanceTimers: true, now: now + 32 * 86_400_000 });
  expect((await accept()).responseCode).toBe('507');
  jest.setSystemTime(now);
  expect((await accept()).responseCode).toBe('000');
  const { friendsAndFamily = [] } = await teamOf();
  expect(friendsAndFamily.filter(({ firstName }) => firstName === 'Carl')).toMatchObject([
    { inviteStatus: 'Accepted', privacySettings: 'edit' },
  ]);
  const later = await answered(carl, sessionOperations.requestUserInterstitial);
  expect(later.delegations).toMatchObject([{ firstName: 'Ada', contractNumber: 'C1001' }]);
  await answered(carl, sessionOperations.setInterstitialContext, { contractNumber: 'C1001' });
  expect((await answered(carl, sessionOperations.getDelegateConfig)).delegateAccess).toBe('edit');
  jest.useRealTimers();

  // She invites him again from a page that doesn't show yet that he accepted, then only lets him view the plan.
  const id = friendsAndFamily.at(-1)?.id ?? null;
  await answered(ada, careTeamOperations.careTeamReSendInvite, { id });
  await answered(ada, careTeamOperations.updateCareTeam, {
    friendsandfamily: { relatedPartyId: id ?? undefined, privacySetting: 'view' },
  });
  expect((await answered(carl, sessionOperations.getDelegateConfig)).delegateAccess).toBe('view');

  // Removing him also works if he has a new email address, and another helper has his old one by now.
  const bea = memberAsks('bea');
  await answered(ada, careTeamOperations.putMyCareTeamUpdate, {
    friendsandfamily: { ...invitation, firstName: 'Bea', email: 'bea@example.com', privacySetting: 'view' },
  });
  await accept(bea);
  for (const [helper, contractNumber, emailAddress] of [
    [memberAsks('carl', 'at home'), 'C1003', 'carl@elsewhere.example'],
    [bea, 'C1002', 'carl@example.com'],
  ] as const) {
    await answered(helper, sessionOperations.setInterstitialContext, { contractNumber });
    await answered(helper, contactOperations.getVerifyEmailAddress, { emailAddress });
    const code = { emailAddress, codeToVerify: '123456' };
    await answered(helper, contactOperations.getVerifyEmailAddressCode, code);
  }
  await answered(ada, careTeamOperations.deleteMyCareProfile, { id });
  const adas = { contractNumber: 'C1001' };
  expect((await carl(sessionOperations.setInterstitialContext, adas)).status).toBe(451);
});

test('who accepts may do what the member chose, whichever of their plans is open by then', async () => {
  const [dina, carl] = [memberAsks('dina'), memberAsks('carl')];
  const open = (ask: typeof dina, contractNumber: string) =>
    answered(ask, sessionOperations.setInterstitialContext, { contractNumber });
  await open(dina, 'C1014');
  const person = { firstName: 'Carl', lastName: 'Sample', email: 'carl@example.com', phoneNum: '2025550103' };
  const invite = (privacySetting: 'view' | 'edit') =>
    answered(dina, careTeamOperations.putMyCareTeamUpdate, {
      friendsandfamily: { ...person, relationship: 'friend', emergencyContact: false, privacySetting },
    });
  await invite('edit');
  await open(dina, 'C1004');
  await answered(carl, delegateOperations.linkMemberToDelegate, {
    ...{ appId: '', source: '', invitingMemberEmailAddress: '', invitingMemberFirstName: 'Dina' },
    ...{ invitingMemberLastName: 'Sample', invitingMemberNumber: 'KX1004', invitingMemberPartyId: 'P1004' },
  });
  await open(carl, 'C1004');
  expect((await answered(carl, sessionOperations.getDelegateConfig)).delegateAccess).toBe('edit');
  // She also sees him with this plan open, and removing him once ends both his access and his invitation.
  await invite('view');
  const circle = async () =>
    (await answered(dina, careTeamOperations.getFriendsAndFamily, {})).data?.friendsAndFamily ?? [];
  expect((await circle()).map(({ inviteStatus }) => inviteStatus)).toEqual(['Accepted', 'Pending']);
  await answered(dina, careTeamOperations.deleteMyCareProfile, { id: (await circle())[0]?.id ?? null });
  expect(await circle()).toEqual([]);
});

test('an estimate for a new knee adds up with its providers, and its copy can differ', async () => {
  const session = { language: 'en', sessionId: '1' };
  const category = 'Surgery (Inpatient/Outpatient)';
  const { carePaths = [] } = await answered(ada, estimateOperations.getSosCodesRequest, {
    ...session,
    category,
  });
  const setId = carePaths.find(({ value }) => value === 'Knee replacement')?.setId ?? '';
  const load = (estimate: string) =>
    answered(ada, estimateOperations.getSosSetDefaultsRequest, { ...session, setId, estimate });
  const price = (estimate: string) =>
    answered(ada, estimateOperations.getSosCostDetailRequest, { carePathId: setId, estimate });

  expect(await price('A')).toMatchObject({
    visitEstimatedCostTotal: -1,
    costAvailability: { status: 'NOT_AVAILABLE' },
  });
  for (const { carePathServiceHeader } of (await load('A')).carePathServices ?? []) {
    const { claimNumber = '' } = carePathServiceHeader ?? {};
    const entry = { claimNumber, carePathId: setId, estimate: 'A', setNo: 1, estimateDetails: [] };
    const { diamondProviderSpecialty } = await answered(ada, estimateOperations.getSosPreAuthRequest, entry);
    const found = await list({
      diamondProviderSpecialty,
      diamondProviderType: '01',
      carepathId: setId,
      estimate: 'A',
      source: 'SOS',
      webOrigin: 'digital-mobile-cqt',
      networkList: 'KXH1',
    });
    const provider = found.providerList?.find(({ estimatedCostShare }) => estimatedCostShare !== null);
    await answered(ada, estimateOperations.saveSOSProvider, {
      carepathid: setId,
      providerkey: provider?.providerKey ?? '',
      claimNumber,
      language: 'en',
      estimate: 'A',
    });
  }
  const whole = await price('A');
  const parts = whole.procedureEstimates?.map(({ estimatedCost = 0 }) => estimatedCost) ?? [];
  expect(whole.costAvailability).toEqual({ status: 'AVAILABLE' });
  expect(whole.visitEstimatedCostTotal).toBeCloseTo(parts.reduce((sum, part) => sum + part, 0));
  // What the member can still have to pay this year.
  const { max = 0, firstBar = 0 } = whole.inNetworkMemberOutOfPocket ?? {};
  expect(whole.visitEstimatedCostTotal).toBeLessThanOrEqual(max - firstBar);

  await answered(ada, estimateOperations.postSosCopyEstimate, {
    carepathId: setId,
    currentEstimate: 'B',
    previousEstimate: 'A',
  });
  const compare = {
    webOrigin: '',
    carePathId: setId,
    networkType: 'INN' as const,
    locale: 'en',
    estimateDetails: [
      { estimate: 'A', setNo: 1 },
      { estimate: 'B', setNo: 2 },
    ],
  };
  expect(await answered(ada, estimateOperations.getSosCompareEstimatesRequest, compare)).toMatchObject({
    isIdentical: true,
  });

  // She may only be thinking about it, and has told nobody.
  const helper = memberAsks('gus');
  await answered(helper, sessionOperations.setInterstitialContext, { contractNumber: 'C1001' });
  const [own, helpers] = await Promise.all(
    [ada, helper].map(ask =>
      answered(ask, estimateOperations.getSosPreCheckSetDefaultsRequest, {
        language: 'en',
        carepathId: setId,
      }),
    ),
  );
  expect([own?.listOfEstimates, helpers?.listOfEstimates]).toEqual([['A', 'B'], []]);
});

test('every address of a provider leads to the same doctor', async () => {
  const [doctor] = (await list({ providerName: 'Nadia Brandt' })).providerList ?? [];
  const { provider } = await answered(ada, providerOperations.getEpsProviderDetails, {
    providerKey: doctor?.providerKey,
    addressKey: doctor?.providerAddressKey,
    language: 'ES',
  });
  expect(provider).toMatchObject({ primarySpecialty: 'Medicina familiar', isFavoriteProvider: false });
  expect(provider?.address).toHaveLength(2);
});
