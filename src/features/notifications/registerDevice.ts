/*
 * Works out for whom this phone should receive push messages and sends the registration. It
 * depends on two fields of pushDevice: the address, and a flag that says the address is still due.
 * The flag is lowered when a request goes out and raised again by a failure, a new address or a
 * change of member. Calling registerDevice often is therefore harmless, as it returns early when
 * nothing is due.
 */
import { dashboard } from '@/member/dashboard';
import { getCurrentSelectedContract } from '@/member/plan/contracts';
import { getMemberContractInfo } from '@/member/plan/memberInfo';
import { member } from '@/member/plan/olderMember';
import { describeDevice } from '@/native/device/describeDevice';
import { appVersion } from '@/native/device/device';
import type { DeviceRegistration } from '@/services/member/notifications';
import { getRoute } from '@/services/platform';
import type { FlowTools } from '@/slices/flowMiddleware';
import { isSecondBrandsHome, notifications, pushDevice } from './state';

/** The member for whom the device is registered. Undefined while unknown, and where push messages aren't supported. */
function describeMember(root: object): DeviceRegistration | undefined {
  // This comes before the route checks because the second brand's home registers on every route.
  if (isSecondBrandsHome(root)) {
    const plan = dashboard.read(root).fetching ? undefined : getMemberContractInfo(root);
    return plan && { hccId: plan.contractID ?? null, segment: 'U65' };
  }
  const contract = getCurrentSelectedContract(root);
  // A missing contract prevents the registration, but a contract without an id is registered with
  // null.
  if (getRoute() === 'digital')
    return contract && { hccId: contract.hccId ?? null, segment: '', isCvk: true };
  const { fetching, defaultContract, visibilityRules, memberObject } = member.read(root);
  // The legacy route needs the member's data to have finished loading. Until then the result is
  // undefined, and a later call can try again.
  if (getRoute() !== 'legacy' || fetching || !defaultContract || !visibilityRules) return undefined;
  return {
    hccId: defaultContract.hccId ?? null,
    memberId: memberObject.memberId ?? null,
    segment: visibilityRules.segment ?? null,
    isCvk: true,
  };
}

/**
 * Tells the plan where to send this member's push messages. This happens once for each address and member, and again
 * after a failure.
 */
export async function registerDevice({ dispatch, getState }: Pick<FlowTools, 'dispatch' | 'getState'>) {
  if (!pushDevice.read(getState()).FCMToken) return;
  const device = await describeDevice();
  // The state is read again because the address or the member may have changed during the wait.
  // Returning before the flag is lowered keeps the registration due.
  const { FCMToken, fcmTokenFlag } = pushDevice.read(getState());
  const who = describeMember(getState());
  if (!FCMToken || !fcmTokenFlag || !who) return;
  // Nothing is awaited between the check and this line. If two calls wait for the device at once,
  // the first lowers the flag and the second then stops.
  dispatch(pushDevice.actions.localTokenFlag(false));
  dispatch(
    notifications.actions.postFcmTokenRequest({
      ...device,
      ...who,
      token: FCMToken,
      appVersion,
      pushOptIn: true,
      locale: 'en',
    }),
  );
}
