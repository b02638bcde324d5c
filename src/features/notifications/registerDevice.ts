import { getCurrentSelectedContract } from '@/member/contracts';
import { member } from '@/member/member';
import { describeDevice } from '@/native/describeDevice';
import { appVersion } from '@/native/device';
import type { DeviceRegistration } from '@/services/member/notifications';
import { getRoute } from '@/services/route';
import type { FlowTools } from '@/slices/flowMiddleware';
import { notifications, pushDevice } from './state';

/** In whose name the device is registered. Nothing while that is not known, or where push messages don't exist. */
function describeMember(root: object): DeviceRegistration | undefined {
  const contract = getCurrentSelectedContract(root);
  if (getRoute() === 'digital') return contract && { hccId: contract.hccId ?? null, segment: '' };
  const { fetching, defaultContract, visibilityRules, memberObject } = member.read(root);
  if (getRoute() !== 'legacy' || fetching || !defaultContract || !visibilityRules) return undefined;
  return {
    hccId: defaultContract.hccId ?? null,
    memberId: memberObject.memberId ?? null,
    segment: visibilityRules.segment ?? null,
  };
}

/** Tells the plan where this member's push messages go: once for each address and member, and again after a failure. */
export async function registerDevice({ dispatch, getState }: Pick<FlowTools, 'dispatch' | 'getState'>) {
  const device = await describeDevice();
  const { FCMToken, fcmTokenFlag } = pushDevice.read(getState());
  const who = describeMember(getState());
  if (!FCMToken || !fcmTokenFlag || !who) return;
  dispatch(pushDevice.actions.localTokenFlag(false));
  dispatch(
    notifications.actions.postFcmTokenRequest({
      ...device,
      ...who,
      token: FCMToken,
      appVersion,
      pushOptIn: true,
      locale: 'en',
      isCvk: true,
    }),
  );
}
