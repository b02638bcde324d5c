import { delegateOperations, type LinkAnswer } from '@/services/member/delegates';
import type { ServiceResponse } from '@/services/response';
import { makeSlice } from '@/slices/makeSlice';

const REQUEST_FAILED = {
  identificationStatus: '1234',
  identificationStatusMessage: "Looks like we're having trouble with your request. Please try again later.",
};

export type LinkFailure = Partial<LinkAnswer & typeof REQUEST_FAILED>;

/** New accounts, and the tie between a caregiver and the member who invited them. */
export const registration = makeSlice(
  'registration',
  {
    state: {},
    calls: {
      linkMemberToDelegate: {
        request: 'linkMemberToDelegateRequest',
        success: 'linkMemberToDelegateSuccess',
        failure: 'linkMemberToDelegateFailure',
        keys: ['linkMemberToDelegateFetching', 'linkMemberToDelegateSuccess', 'linkMemberToDelegateFailure'],
        service: delegateOperations.linkMemberToDelegate,
        writes: true,
        passes: ({ ok, data }) => ok && data?.responseCode === '000',
        fails: ({ ok, data }: ServiceResponse<LinkAnswer>): LinkFailure => (ok && data) || REQUEST_FAILED,
      },
    },
  },
  {},
);
