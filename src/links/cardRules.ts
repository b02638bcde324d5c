import type { CarePlanTask } from '@/services/member/carePlan';
import type { Facts } from './facts';
import { followLink } from './linkRules';
import { navigate, open, openAddress, type Step } from './steps';

/** Each home handles the cards of the care plan differently, and so do the lists of all tasks. */
export type CardHome = 'current' | 'older' | 'overlay' | 'frog' | 'pellar' | 'list';

type Opening<Target = string> = (target: Target, task: CarePlanTask, facts: Facts) => Step[];

interface CardRules {
  /** The field of a card that names its destination. */
  target: 'link' | 'key';
  /** The status that tells the back end that the member has followed the card. */
  done: 'complete' | 'Complete';
  /** Doesn't tell the back end the card's category. */
  keepsCategory?: boolean;
  /** Members may also answer that they have done it or don't want to. */
  takesAnswers?: boolean;
  /** Assessments are only done when they have been answered, not when they are opened. */
  keepsAssessment?: boolean;
  /** Opening the link isn't enough: the plan learns from the doctor that the visit took place. */
  staysOpen?: boolean;
  /** After accepting a link's terms: whether the card is completed, and whether the answer is recorded. */
  accepted: readonly ('complete' | 'record')[];
  assessment: Opening;
  /** A page of the app. */
  page: Opening;
  other: Opening<string | undefined>;
}

const assessmentOf = ({ data }: CarePlanTask) => ({ assessmentId: data?.assessmentId || null });

/** Newer cards contain keys of the member's navigation. */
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

/** Older cards contain the names of routes. */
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
