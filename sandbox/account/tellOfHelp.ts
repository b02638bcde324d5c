import { aboutMemberOperations as about } from '../../src/services/member/aboutMember';
import { appealOperations } from '../../src/services/member/appeals';
import { careLaunchpadOperations } from '../../src/services/member/careLaunchpad';
import { careManagementOperations } from '../../src/services/member/careManagement';
import { careTeamOperations as team } from '../../src/services/member/careTeam';
import { contactOperations } from '../../src/services/member/contactData';
import { rewardsOperations } from '../../src/services/member/rewards';
import type { Operation } from '../../src/services/operation';
import type { Asking } from '../answering';
import { openDelegation, ownerOf } from '../members/openPlan';
import { memoryOf } from '../memory';
import { type NewsName, sendWarning } from '../post/news';

/**
 * Changes that can cost a member money, care or news if a helper makes them unnoticed. Payments, visits, letters and
 * legal documents have emails of their own.
 */
const TOLD: ReadonlyMap<Operation, NewsName> = new Map<Operation, NewsName>([
  [careManagementOperations.scheduleCall, 'callByHelper'],
  [appealOperations.getSubmitAppeal, 'appealByHelper'],
  [team.addHMO, 'doctorByHelper'],
  [team.addPPO, 'doctorByHelper'],
  [team.deletePPO, 'doctorByHelper'],
  [about.updatePreferencesInfo, 'contactByHelper'],
  [about.setLanguagePref, 'contactByHelper'],
  [contactOperations.getOptInUpdate, 'contactByHelper'],
  [careLaunchpadOperations.postMTMOptOut, 'callDeclinedByHelper'],
  [rewardsOperations.rewardsRedemption, 'rewardsByHelper'],
]);

const BETWEEN_EMAILS = 10 * 60_000;

/** Tells the member what a helper has done. If more of the same kind follows soon, one later email is about all of it. */
export function tellOfHelp(asking: Asking, news: NewsName) {
  if (!openDelegation(asking)) return;
  const owner = ownerOf(asking);
  const helper = `${asking.member.firstName} Sample`;
  const sent = memoryOf(owner).get('news of help', () => new Map<string, number>());
  const kind = `${news} ${asking.member.memberNumber}`;
  const [now, last = 0] = [Date.now(), sent.get(kind)];
  if (last > now) return;
  const next = Math.max(now, last + BETWEEN_EMAILS);
  sent.set(kind, next);
  const send = () => sendWarning(owner, news, helper);
  if (next > now) setTimeout(send, next - now).unref();
  else send();
}

/** Called after each request that has succeeded. */
export function tellOfChange(operation: Operation, asking: Asking) {
  const news = TOLD.get(operation);
  if (news) tellOfHelp(asking, news);
}
