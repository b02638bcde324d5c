import { fieldsOf, type Operation, pathOf } from '../operation';
import { careTeamOperations } from './careTeam';
import { costOperations } from './costs';
import { findCareOperations } from './findCare';
import { findCareChoiceOperations } from './findCareChoices';
import { providerOperations } from './providers';
import { reviewOperations } from './reviews';

const context = { device: {}, newTransactionId: () => '1' };
const typed = { language: 'en', distance: 5, latitude: 1, longitude: 2, term: 'knee' };
const QUESTION = 'lang=en&distance=5&latitude=1&longitude=2&term=knee';

test.each<[string, Operation, object, string]>([
  [
    'no plan and no networks',
    findCareChoiceOperations.getPredictiveSearch,
    { ...typed, plan: '', networks: '' },
    `/suggestions?${QUESTION}`,
  ],
  [
    'networks alone',
    findCareChoiceOperations.getPredictiveSearch,
    { ...typed, plan: '', networks: 'A,B' },
    `/suggestions?${QUESTION}&networks=A%2CB`,
  ],
  [
    'a list in brackets',
    findCareChoiceOperations.getTriageConditionRequest,
    { conditionCode: 'c', specialtyIds: ['1', '2'] },
    '/pss/providers/lookup/catdesc?categoryCode=02&conditionCode=c&subCategoryCode=%5B1%2C2%5D',
  ],
  [
    'the member themselves has no person number',
    careTeamOperations.deleteFavoriteProvider,
    { providerKey: 'p', providerAddressKey: 0 },
    '/mycareteam/favoriteProvider?transactionId=1&sourceSystem=mobile&tenantId=CalveraVaska&addressKey=0&providerId=p',
  ],
])('an address with %s', (_case, operation, request, path) => {
  expect(pathOf(operation, request, context)).toBe(path);
});

const body = (operation: Operation, request: object) =>
  JSON.parse(JSON.stringify(fieldsOf(operation, request, context)));

test.each<[string, Operation, object, object, string[]?]>([
  [
    'an address key of 0 is a key',
    providerOperations.getProviderDetails,
    { addressKey: 0 },
    { addressKey: 0, language: 'EN' },
  ],
  [
    'a missing address key is an empty one',
    providerOperations.getEpsProviderDetails,
    { addressKey: null },
    { addressKey: '', applicationId: null },
  ],
  [
    'the second brand searches under its own name',
    findCareOperations.getFindCareProvidersList,
    { applicationId: 'pellar', gender: 'F' },
    { applicationId: 'pellar', gender: 'F', phoneNumber: '' },
  ],
  [
    'an order needs its column',
    findCareOperations.getOosFindCareRequest,
    { sortType: 'ASC', hashValue: 'h' },
    { radius: 20 },
    ['sortType', 'hashValue'],
  ],
  [
    'a service of an estimate is named in full or not at all',
    findCareOperations.getEpsFindCareProvidersList,
    { source: 's', webOrigin: 'w', diamondProviderType: 't', personNo: '02' },
    { id: '02', filterL1Providers: false, applicationId: 'MWS' },
    ['source', 'webOrigin', 'diamondProviderType', 'isVCO'],
  ],
  [
    'costs of a facility',
    costOperations.postCostDetails,
    { nationalProviderNumber: '', plan: 'PPO', selectedProcedure: {} },
    { hash: '', networkType: 'INN' },
    ['nationalProviderNumber', 'plan', 'networkList', 'selectedProcedure'],
  ],
  [
    'costs of a doctor',
    costOperations.postCostDetails,
    { nationalProviderNumber: '7', plan: 'PPO' },
    { nationalProviderNumber: '7', plan: 'PPO', networkList: '' },
  ],
  [
    'a review without a rating',
    reviewOperations.getSubmitStarRating,
    { recommendFlag: false, experienceRating: 0, providerInfo: { providerPartyId: 'P' } },
    { recommendFlag: null, experienceRating: null, partyId: 'P', payloadQuestions: {} },
  ],
])('%s', (_rule, operation, request, sent, leftOut = []) => {
  const fields = body(operation, request);
  expect(fields).toMatchObject(sent);
  for (const name of leftOut) expect(fields).not.toHaveProperty(name);
});
