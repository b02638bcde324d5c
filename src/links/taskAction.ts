import { linkOutActivity, omniChannel } from '@/member/omniChannel';
import type { CarePlanTask, CarePlanTaskUpdate } from '@/services/member/carePlan';
import { settings } from '@/session/settings';
import { CARD_RULES, type CardHome } from './cardRules';
import type { Facts } from './facts';
import { followLink } from './linkRules';
import { count, dispatch, type LinkOut, open, openAddress, type Step, tellUsage } from './steps';

export interface TaskPress {
  task: CarePlanTask;
  home: CardHome;
  /** The member's answer to the card, if they don't follow it. */
  answer?: TaskAnswer;
}

const ANSWERS = {
  'I did this': { status: 'complete', comment: 'Already Done' },
  Dismiss: { status: 'dismiss', comment: 'Close' },
} as const;

type TaskAnswer = keyof typeof ANSWERS;

const isAnswer = (status: string): status is TaskAnswer => Object.hasOwn(ANSWERS, status);

/** Whether the signed-in person may follow and answer the cards of a home. */
export const cardRights = (home: CardHome, { route, mayEditCards }: Facts) => ({
  mayFollow: mayEditCards || route !== 'digital' || (home !== 'frog' && home !== 'overlay'),
  mayAnswer: mayEditCards && CARD_RULES[home].takesAnswers === true,
});

const RENEWAL = 'RenewMyPlan';

/** The card for renewing a plan can't be answered: it stays until the plan is renewed. */
export const takesAnswer = ({ link, data }: CarePlanTask) => link !== RENEWAL && data?.link !== RENEWAL;

const leadsIntoApp = ({ category, subCategory }: CarePlanTask) =>
  Boolean(category) && subCategory === 'linkIn';
const isAssessment = (task: CarePlanTask) =>
  leadsIntoApp(task) && task.category?.toLowerCase() === 'assessment';
const isCall = ({ subCategory, data }: CarePlanTask) =>
  subCategory?.toLowerCase() === 'call' || data?.buttonLabel === 'Call now';

/** Cards from the directory of doctors have a phone number next to the link. */
function callFrom(link: string, { data }: CarePlanTask): Step[] {
  const number = ['opd', "'opd'"].includes(link) ? data?.phone : link;
  return number ? [{ does: 'call', number }] : [];
}

function completed(home: CardHome, task: CarePlanTask, status: string): Step {
  const { keepsCategory } = CARD_RULES[home];
  return { does: 'complete', task: keepsCategory ? { ...task, category: undefined } : task, status };
}

function follow({ task, home }: TaskPress, facts: Facts): Step[] {
  const rules = CARD_RULES[home];
  const target = task.data?.[rules.target] || undefined;
  const complete = completed(home, task, rules.done);
  // A card stays if its link leads nowhere, or is for the renewal. Without any link, a press completes it.
  const stays = (steps: Step[]) => target && (!steps.length || target === RENEWAL);
  const thenComplete = (steps: Step[]) => (rules.staysOpen || stays(steps) ? steps : [...steps, complete]);

  if (home === 'list' && task.data?.phone) return [{ does: 'call', number: task.data.phone }];
  if (isAssessment(task)) {
    const steps = target ? rules.assessment(target, task, facts) : [];
    return rules.keepsAssessment || !target ? steps : thenComplete(steps);
  }
  if (leadsIntoApp(task)) return target ? thenComplete(rules.page(target, task, facts)) : [];
  if (task.data?.disclaimer) return [{ does: 'askTerms', link: target ?? '', task, status: rules.done }];
  return thenComplete(target && isCall(task) ? callFrom(target, task) : rules.other(target, task, facts));
}

/** Cards of the older platform contain the name of their page, and are never completed. */
function followOlderCard({ type, link }: CarePlanTask): Step[] {
  if (!link) return [];
  return [type === 'externalLink' ? openAddress(link) : open(link, { renewal: link === 'RenewedMyPlan' })];
}

const countCard = ({ link = '' }: CarePlanTask) =>
  count('Dashboard 2 Carousal', {
    eventAction: 'Clicked on CTA',
    eventLabel: `Clicked on CTA for ${link} link`,
  });

/** The steps that follow a press on the button of a care-plan card. */
export function taskAction(press: TaskPress, facts: Facts): Step[] {
  const { task, home, answer } = press;
  const { mayFollow, mayAnswer } = cardRights(home, facts);
  if (answer) return mayAnswer && takesAnswer(task) ? [completed(home, task, answer)] : [];
  if (home === 'frog' && facts.route === 'legacy') return followOlderCard(task);
  if (!mayFollow) return [];

  const isNewer = home === 'current' || home === 'older';

  const usage = home === 'current' ? tellUsage({ label: task.data?.buttonLabel, prefix: 'CTA_CARDS' }) : [];
  const steps = follow(press, facts).filter(({ does }) => does !== 'complete' || facts.mayEditCards);
  return [...(isNewer ? [countCard(task)] : []), ...usage, ...steps];
}

/** The steps that follow once the member has accepted the terms of a link that leaves the app. */
export function acceptedTerms(
  { link, task, status = '', home }: LinkOut & { home: CardHome },
  facts: Facts,
): Step[] {
  const { accepted } = CARD_RULES[home];
  const terms = facts.route === 'digital' ? 'o65Rewards' : 'u65Rewards';
  return [
    ...(task && accepted.includes('complete') ? [completed(home, task, status)] : []),
    ...(accepted.includes('record')
      ? [dispatch(omniChannel.actions.actionUpdateActivityRequest(linkOutActivity(terms)))]
      : []),
    // Closes the panels above the older tab bar, which would cover the page.
    ...(home === 'pellar' ? [dispatch(settings.actions.showNavigationOverlay(false))] : []),
    ...followLink({ key: link, type: 'externalLink' }, facts),
  ];
}

/** What the back end is told about a card that the member has finished with. */
export const taskUpdate = (task: CarePlanTask, status: string): CarePlanTaskUpdate => ({
  taskId: task.taskId ?? null,
  instanceId: task.instanceId ?? null,
  category: task.category ?? null,
  ...(isAnswer(status) ? ANSWERS[status] : { status, comment: task.data?.buttonLabel ?? '' }),
});
