import type { CarePlanTask } from '@/services/member/carePlan';
import type { Facts } from './facts';
import { followLink } from './linkRules';
import { navigate, open, openAddress, type Step } from './steps';

/** Each home has its own way with the cards of the care plan, and so have the lists of all tasks. */
export type CardHome = 'current' | 'older' | 'overlay' | 'frog' | 'pellar' | 'list';

type Opening<Target = string> = (target: Target, task: CarePlanTask, facts: Facts) => Step[];

interface CardRules {
  /** Which of the card's fields names its destination. */
  target: 'link' | 'key';
  /** How the back end learns that the member acted on the card. */
  done: 'complete' | 'Complete';
  /** The back end learns nothing of the card's kind. */
  keepsCategory?: boolean;
  /** Members may also say that they did what the card asks, or don't want to. */
  takesAnswers?: boolean;
  /** An assessment is done when it was answered, not when it was opened. */
  keepsAssessment?: boolean;
  /** Going there isn't doing it: the plan hears of a visit from the doctor. */
  staysOpen?: boolean;
  /** Once the terms of a link out were accepted, the card is done and the answer is on record. */
  accepted: readonly ('complete' | 'record')[];
  assessment: Opening;
  /** A page of the app. */
  page: Opening;
  other: Opening<string | undefined>;
}

const assessmentOf = ({ data }: CarePlanTask) => ({ assessmentId: data?.assessmentId || null });

/** The newer cards name keys of the member's navigation. */
const byKey = (assessments: string) =>
  ({
    target: 'link',
    done: 'complete',
    assessment: (_link, task, facts) =>
      followLink({ key: assessments, type: task.subCategory, params: assessmentOf(task) }, facts),
    page: (key, task, facts) =>
      followLink({ key, type: task.subCategory, params: { carousalData: task } }, facts),
    other: (key, { subCategory }, facts) => followLink({ key, type: subCategory || 'link' }, facts),
  }) satisfies Partial<CardRules>;

/** The older ones name routes. */
const byRoute = {
  takesAnswers: true,
  target: 'link',
  done: 'Complete',
  assessment: (_link, task) => [navigate('assessment', assessmentOf(task))],
  page: (name, task) => [open(name, { carousalData: task })],
  other: address => (address ? [openAddress(address)] : []),
} satisfies Partial<CardRules>;

const openVerification = (email = '') =>
  navigate('myAccount', {
    screen: 'emailAndMobileVerification',
    comingFrom: 'optInValueis',
    selectedChildData: { type: 'email', value: email, verified: false },
  });

export const CARD_RULES: Readonly<Record<CardHome, CardRules>> = {
  current: { ...byKey('assessments'), keepsAssessment: true, accepted: [] },
  older: { ...byKey('assessment'), accepted: ['complete'] },
  overlay: { ...byRoute, accepted: ['record'] },
  frog: { ...byRoute, accepted: ['complete', 'record'] },
  pellar: {
    ...byRoute,
    target: 'key',
    keepsCategory: true,
    accepted: ['record'],
    page: (name, task, { email }) => [
      name === 'emailAndMobileVerification' ? openVerification(email) : open(name, { data: task }),
    ],
    other: (_key, { data }) => (data?.link ? [navigate('webView', { responseURL: data.link })] : []),
  },
  list: { ...byKey('assessments'), staysOpen: true, accepted: [] },
};
