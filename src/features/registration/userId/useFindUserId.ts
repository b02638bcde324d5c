import { useModule } from '@/navigation/useModule';
import { sendEvent } from '@/services/analytics';
import type { IdentificationRequest } from '@/services/registration/identification';
import { STATUS } from '@/services/registration/statuses';
import { brand } from '@/themes/brand';
import type { forgotUserIdLayouts } from '../screens';
import { mayTellUserId, useOtherApp } from '../shared/brands';
import { useStep } from '../shared/useStep';
import { forgotUserId } from '../state';

type Claims = Pick<IdentificationRequest, 'dob' | 'memberNumber' | 'email' | 'lastFourSSN'>;

/** Requests the user id from the plan, and opens the page with the result. Without an answer, no result is claimed. */
export function useFindUserId(role: 'member' | 'delegate') {
  const { navigate } = useModule<typeof forgotUserIdLayouts.frog>();
  const offerOtherApp = useOtherApp();
  const { ask, notice } = useStep(
    forgotUserId.actions.sendForgotUserIdentificationRequest,
    'forgotUserIdentificationStatus',
    (status, { userId, contractIndicator }) => {
      if (status === STATUS.noAccount) return navigate('userIdNotFound', { status: 'known', role });
      if (status !== STATUS.done)
        return navigate('userIdNotFound', { status: role === 'member' ? 'unknown' : role });
      if (role === 'member' && !mayTellUserId(contractIndicator)) return offerOtherApp();
      // A person was found, so this isn't an error in the form.
      if (!userId) return false;
      navigate('userIdFound', { data: { userId } });
    },
  );
  return {
    notice,
    find: (claims: Claims) => {
      sendEvent('forgot userId scenario', 'forgot userId navigation', 'validating data');
      return ask({ role, appId: brand.appId, context: 'userid', transactionId: '12345', ...claims });
    },
  };
}
