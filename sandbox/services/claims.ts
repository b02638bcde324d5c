import { claimOperations } from '../../src/services/member/claims';
import { answer, refuse } from '../answering';
import { type Asking, choicesIn, counted, csvOf, matching, nameOf, partOf } from './claimLists';
import { claimsFor } from './claimsFor';

const APPEALED = 'Claims Appealed';

const recordsFor = (asking: Asking) => claimsFor(asking).map(({ record }) => record);

answer(claimOperations, {
  getClaimsList: call => {
    const { request } = call;
    const isWanted = ({ claimAppealed }: { claimAppealed?: string }) =>
      !request.claimAppealed || claimAppealed === request.claimAppealed;
    const found = matching(recordsFor(call).filter(isWanted), request);
    return { ...partOf(found, request.range), annualSummary: { annualSavings: 1284.5 } };
  },
  getClaimDownload: call => {
    const found = matching(recordsFor(call), call.request);
    const [first, last] = call.request.range ?? [0, 19];
    return csvOf(found.slice(first, last + 1), call);
  },
  getClaimDetails: call => {
    const found = claimsFor(call).find(({ record }) => record.id === call.request.claimid);
    if (!found) throw refuse(404);
    return { data: found.details };
  },
  getFilterDisplayData: call => {
    const records = recordsFor(call);
    const { members, ...choices } = choicesIn(records);
    return {
      data: {
        ...choices,
        appeals: records.some(({ claimAppealed }) => claimAppealed) ? [APPEALED] : [],
        membersWithCount: counted(records.map(nameOf)),
        providersWithCount: counted(records.map(({ facility }) => facility)),
        typesWithCount: counted(records.map(({ type }) => type)),
      },
    };
  },
});
