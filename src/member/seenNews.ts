import { addDays } from 'date-fns/addDays';
import { endOfMonth } from 'date-fns/endOfMonth';
import { readDated, storeUntil } from '@/native/storage/datedItems';
import { openLasting, sealToLast } from '@/native/storage/memberSeal';
import type { Alert } from '@/services/member/dashboard';
import { makeSlice } from '@/slices/makeSlice';
import { hiddenName } from '@/slices/openWrites';

const PLACE = 'seenNews.';

/** For so many days, an item is news. */
export const NEWS_DAYS = 90;

/** The news that this member has seen on this device. They are sealed, because they tell what kind of plan it is. */
const seenNews = makeSlice(
  'seenNews',
  { state: { keys: [] as readonly string[] }, calls: {} },
  { changeSeenNews: 'keys' },
);

interface Store {
  dispatch: (action: ReturnType<typeof seenNews.actions.changeSeenNews>) => unknown;
  getState: () => object;
}

const placeOf = async (root: object) => `${PLACE}${await hiddenName(root, PLACE)}`;

/** A changed item is news again. */
const keyOf = ({ id, lastModified }: Alert) => `${id} ${lastModified}`;

export const isSeen = (root: object, alert: Alert) => seenNews.read(root).keys.includes(keyOf(alert));

export async function recallSeenNews({ dispatch, getState }: Store) {
  const place = await placeOf(getState());
  const sealed = (await readDated(PLACE)).get(place);
  if (!sealed) return;
  const keys = (await openLasting(sealed)).split('\n');
  dispatch(seenNews.actions.changeSeenNews([...new Set([...keys, ...seenNews.read(getState()).keys])]));
}

/** Items that are no longer in the news are forgotten. */
export async function rememberSeenNews({ dispatch, getState }: Store, alerts: readonly Alert[]) {
  const keys = alerts.map(keyOf);
  dispatch(seenNews.actions.changeSeenNews(keys));
  const place = await placeOf(getState());
  // Everybody at this browser can read this date, so it doesn't tell on which day the member was here.
  const until = endOfMonth(addDays(new Date(), NEWS_DAYS)).getTime();
  await storeUntil(until, await sealToLast(keys.join('\n')), place);
}
