import { addMinutes } from 'date-fns/addMinutes';
import { formatISO } from 'date-fns/formatISO';
import { requestReview } from '@/native/device/storeReview';
import { readItem, storeItem } from '@/native/storage/userDefaults';
import { sendEvent } from '@/services/analytics';

const askedNow = new Set<string>();

/** True for the first call with a key since the app was installed. */
async function isFirst(key: string, value: string) {
  // The device may still be storing the first answer when the second call comes.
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

/** Whether the member may be asked now if they like the app: once per installation, whichever screen asks. */
export const showFeedback = () => isFirst('feedbackFlag', formatISO(addMinutes(new Date(), 2)));

/** Opens the store's own request for a review, once per installation. */
export async function showReview(category: string) {
  if (!(await isFirst('appReviewFlag', formatISO(new Date())))) return;
  sendEvent('app_feedback', category, 'review launched');
  const isAsked = await requestReview().catch(() => false);
  if (isAsked) sendEvent('app_feedback', category, 'review complete');
}
