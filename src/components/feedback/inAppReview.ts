import { addMinutes } from 'date-fns/addMinutes';
import { formatISO } from 'date-fns/formatISO';
import { requestReview } from '@/native/device/storeReview';
import { readItem, storeItem } from '@/native/storage/userDefaults';
import { sendEvent } from '@/services/analytics';

const askedNow = new Set<string>();

/** The first call for a key in the life of the installation answers true. */
async function isFirst(key: string, value: string) {
  // The device may not have stored the first answer when the second call comes.
  if (askedNow.has(key)) return false;
  askedNow.add(key);
  try {
    if (await readItem(key)) return false;
    await storeItem(value, key);
    return true;
  } catch {
    return false;
  }
}

/** May the member be asked now whether they like the app? Once per installation, whichever screen asks. */
export const showFeedback = () => isFirst('feedbackFlag', formatISO(addMinutes(new Date(), 2)));

/** Opens the store's own question, once per installation. */
export async function showReview(category: string) {
  if (!(await isFirst('appReviewFlag', formatISO(new Date())))) return;
  sendEvent('app_feedback', category, 'review launched');
  const isAsked = await requestReview().catch(() => false);
  if (isAsked) sendEvent('app_feedback', category, 'review complete');
}
