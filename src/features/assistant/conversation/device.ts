import { describeDevice } from '@/native/device/describeDevice';
import { appVersion } from '@/native/device/device';
import type { ChatDevice } from '@/services/chat/assistant';

async function device(named: 'byName' | 'byId'): Promise<ChatDevice> {
  const { deviceId, manufacturer, model, osId, os, osVersion } = await describeDevice();
  return {
    deviceId,
    manufacturer: manufacturer ?? '',
    model: named === 'byId' ? osId : model,
    os,
    osVersion,
    appVersion,
  };
}

/** Sessions identify the device by its id, messages by its name. */
export const deviceOfSession = () => device('byId');
export const deviceOfMessage = () => device('byName');
