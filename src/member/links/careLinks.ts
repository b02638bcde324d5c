import { addDays } from 'date-fns/addDays';
import { endOfMonth } from 'date-fns/endOfMonth';
import { Platform } from 'react-native';
import { startStopwatch } from '@/native/device/stopwatch';
import { readDated, storeUntil } from '@/native/storage/datedItems';
import { OPENED_BY, tellsOfCare } from '@/navigation/addresses';
import type { DeepLink } from '@/services/member/session';
import { hiddenName } from '@/slices/openWrites';

const PLACE = 'careLink.';

/** In milliseconds. After this time, somebody else may sign in on the page that a link has opened. */
const WAITS_FOR = 15 * 60_000;
const sinceStart = startStopwatch();

/** For so many days, emails with the same link are answered. */
const REMEMBERED_FOR = 90;

/**
 * Browsers offer the links that somebody has opened to everybody else, such as on the page of a new tab. One about care
 * would open the next person's plan at what this member has read. So it only leads there for whoever followed it first.
 */
export async function mayFollowHere(root: object, { params }: DeepLink) {
  if (Platform.OS !== 'web' || !tellsOfCare(params?.screen)) return true;
  const place = `${PLACE}${params?.[OPENED_BY]}`;
  const own = await hiddenName(root, place);
  const first = (await readDated(PLACE)).get(place);
  if (first || sinceStart() > WAITS_FOR) return first === own;
  await storeUntil(endOfMonth(addDays(new Date(), REMEMBERED_FOR)).getTime(), own, place);
  return true;
}
