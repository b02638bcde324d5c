import { deviceName, manufacturer, modelId, modelName, osName, osVersion } from 'expo-device';
import { randomUUID } from '../storage/digest';
import { readItem, storeItem } from '../storage/userDefaults';

const DEVICE_ID = 'deviceId';

async function readDeviceId() {
  const known = await readItem(DEVICE_ID);
  if (known) return known;
  const id = randomUUID();
  await storeItem(id, DEVICE_ID);
  return id;
}

/** What distinguishes this device from the member's others. */
export const describeDevice = async () => ({
  manufacturer,
  deviceName,
  model: modelName ?? '',
  deviceId: await readDeviceId().catch(() => ''),
  os: osName ?? '',
  osId: modelId ?? '',
  osVersion: osVersion ?? '',
});
