import type { Asking } from '../answering';
import { openDelegation, openPlan, ownerOf } from '../members/openPlan';
import { memoryOf } from '../memory';
import { planAmongOthers, sendWarning } from './news';
import type { NEWS_OF_HELP } from './newsOfHelp';

/** The same in all plans of a member. */
const ABOUT_PERSON: readonly string[] = ['callByHelper', 'contactByHelper'];

const BETWEEN_EMAILS = 10 * 60_000;

/**
 * Tells the member what a helper has just changed. If the helper makes more changes of the same kind soon, one later email
 * is about all of them.
 */
export function tellOfHelp(asking: Asking, news: keyof typeof NEWS_OF_HELP, ...details: string[]) {
  if (!openDelegation(asking)) return;
  const owner = ownerOf(asking);
  const helper = `${asking.member.firstName} Sample`;
  const sent = memoryOf(owner).get('news of help', () => new Map<string, number>());
  const plan = ABOUT_PERSON.includes(news) ? undefined : planAmongOthers(owner, openPlan(asking)?.contract);
  const kind = `${news} ${asking.member.memberNumber} ${plan}`;
  const [now, last = 0] = [Date.now(), sent.get(kind)];
  // The later email is still to come.
  if (last > now) return;
  const next = Math.max(now, last + BETWEEN_EMAILS);
  sent.set(kind, next);
  const send = () => sendWarning(owner, news, [helper, ...details], plan);
  if (next > now) setTimeout(send, next - now).unref();
  else send();
}
