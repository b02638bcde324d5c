import { aboutMemberOperations } from '@/services/member/aboutMember';
import { type AccountConfiguration, accountOperations } from '@/services/member/account';
import { contactOperations } from '@/services/member/contactData';
import { featureInitOperations } from '@/services/member/featureInit';
import { makeSlice } from '@/slices/makeSlice';

/** What the plan knows of the member in person, and what of it they may change. */
export const myAccount = makeSlice(
  'myAccount',
  {
    state: {},
    calls: {
      getMyAccount: {
        request: 'actionMyAccountRequest',
        success: 'actionMyAccountSuccess',
        failure: 'actionMyAccountFailure',
        keys: ['myAccountFetching', 'myAccountSuccess', 'myAccountError', 'myAccountRequest'],
        service: accountOperations.getMyAccount,
        passes: 'ok+innerData',
      },
      getAccountConfig: {
        request: 'getAccountConfigRequest',
        success: 'getAccountConfigSuccess',
        failure: 'getAccountConfigFailure',
        keys: ['accountConfigFetching', 'accountConfigSuccess', 'accountConfigError'],
        service: featureInitOperations.getFeatureInit,
        sends: () => ({ classRoute: '/accountmanagement' }),
        gives: ({ data }): AccountConfiguration | null => (data as AccountConfiguration) ?? null,
        // A lost session answers with a web page.
        passes: ({ ok, data }) => ok && typeof data === 'object',
      },
      /** What the member gets without paper. */
      getOptIn: {
        request: 'actionOptInRequest',
        success: 'actionOptInSuccess',
        failure: 'actionOptInFailure',
        keys: ['optInFetching', 'optInSuccess', 'optInError', 'optInRequest'],
        service: contactOperations.getOptIn,
      },
      updateOptIn: {
        request: 'changeUpdateOptInRequest',
        success: 'changeUpdateOptInSuccess',
        failure: 'changeUpdateOptInFailure',
        keys: ['updateOptInFetching', 'updateOptInSuccess', 'updateOptInError'],
        service: contactOperations.getOptInUpdate,
        writes: true,
      },
      getAccountAgeInContent: {
        request: 'getAccountAgeInContentRequest',
        success: 'getAccountAgeInContentSuccess',
        failure: 'getAccountAgeInContentFailure',
        keys: [
          'AccountAgeInContentFetching',
          'AccountAgeInContentSuccess',
          'AccountAgeInContentError',
          'AccountAgeInContentRequest',
        ],
        service: aboutMemberOperations.getAccountAgeInContent,
      },
    },
  },
  {},
);
