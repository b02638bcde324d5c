/*
 * Collects facts about the phone, the system and the app as three lists of titles and printable
 * values. Reading starts as soon as the module is first imported, and whoever imports deviceFacts
 * awaits the same promise.
 */
import { describeDevice } from '@/native/device/describeDevice';
import { preferredLocales } from '@/native/device/preferredLocales';
import { installation, readUserAgent } from '@/native/storage/installation';
import { metrics } from '@/themes/metrics';

/** The titles are the ones that the plan's support uses. They are the same in all languages. */
const factsOf = (table: Readonly<Record<string, string | number | null>>) =>
  Object.entries(table).map(([title, info]) => ({ title, info: String(info || '–') }));

async function readFacts() {
  // Both reads run side by side. A user agent that can't be read becomes an empty text, which is
  // shown as a dash.
  const [device, userAgent] = await Promise.all([describeDevice(), readUserAgent().catch(() => '')]);
  const locales = preferredLocales();
  // Empty, null and 0 values all become a dash. The country comes from the first locale only:
  // "es-US" gives "US", "zh-Hant-TW" gives "TW", and plain "en" gives a dash.
  return {
    device: factsOf({
      'Device Manufacturer': device.manufacturer,
      'Device Name': device.deviceName,
      'Device Model': device.model,
      'Device Unique ID': device.deviceId,
      'Device Locale': locales.join(', '),
      'Device Country': /-([A-Z]{2})\b/.exec(locales[0] ?? '')?.[1] ?? '',
      'User Agent': userAgent,
      'Screen Width': metrics.screenWidth,
      'Screen Height': metrics.screenHeight,
    }),
    system: factsOf({
      'Device System Name': device.os,
      'Device ID': device.osId,
      'Device Version': device.osVersion,
    }),
    app: factsOf({
      'Bundle Id': installation.bundleId,
      'Build Number': installation.build,
      'App Version': installation.version,
      'App Version (Readable)': installation.readableVersion,
    }),
  };
}

export type DeviceFacts = Awaited<ReturnType<typeof readFacts>>;

/** Read only once, because turning the device changes none of them. */
export const deviceFacts = readFacts();
