import { readItem, storeItem } from '@/native/storage/userDefaults';
import type { Alert } from '@/services/member/dashboard';
import { makeSlice } from '@/slices/makeSlice';

const PLACE = 'seenNews';

/** Which of the plan's news this device has shown. All members get the same, so it survives a sign-out. */
const seenNews = makeSlice(
  'seenNews',
  { holds: 'device', state: { keys: [] as readonly string[] }, calls: {} },
  { changeSeenNews: 'keys' },
);

interface Store {
  dispatch: (action: ReturnType<typeof seenNews.actions.changeSeenNews>) => unknown;
  getState: () => object;
}

/** A changed item is news again. */
const keyOf = ({ id, lastModified }: Alert) => `${id} ${lastModified}`;

export const isSeen = (root: object, alert: Alert) => seenNews.read(root).keys.includes(keyOf(alert));

export async function recallSeenNews({ dispatch, getState }: Store) {
  const text = await readItem(PLACE).catch(() => '');
  const keys = text.split('\n').filter(Boolean);
  dispatch(seenNews.actions.changeSeenNews([...new Set([...keys, ...seenNews.read(getState()).keys])]));
}

/** Items that are no longer in the news are forgotten. */
export function rememberSeenNews({ dispatch }: Pick<Store, 'dispatch'>, alerts: readonly Alert[]) {
  const keys = alerts.map(keyOf);
  dispatch(seenNews.actions.changeSeenNews(keys));
  storeItem(keys.join('\n'), PLACE).catch(() => {});
}
