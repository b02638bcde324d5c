import { eachSent } from '../fields';
import { type Operation, operationsOf } from '../operation';
import type { Envelope } from '../response';
import type { AccessRight, Shortcut } from './configuration';
import type { ContentItem } from './content';

const { get, post } = operationsOf('member');

export interface Alert {
  id: string;
  lastModified: string;
  title?: string;
  message?: string;
  link?: string;
}

/** What the plan's editors show on this member's home screen. Texts may contain <b>bold</b> words. */
export interface HomeContents {
  alerts?: Alert[];
  sticky?: { body: { bannerTitle: string; bannerDesc: string; link?: string; linkText?: string } }[];
  preBill?: {
    title: string;
    description: string;
    viewPlan: string;
    /** Only present while the first premium of the new year can be paid. */
    makePayment?: string;
  };
  /** Videos made for this member. */
  sundaySky?: ContentItem[];
}

/** The offer to keep the plan for another year. */
interface PlanRenewal {
  cws_url?: string;
  exchangeIndicator?: string;
  aorCode?: string;
  agentFirstName?: string;
  agentMiddleName?: string;
  agentLastName?: string;
}

/** One way to use the allowance for over-the-counter health products. */
export interface OtcCard {
  /** The cards are sorted by the number in it. "retail" in it marks stores. */
  id: string;
  title: string;
  /** May contain <b>bold</b> words. */
  description: string;
  image?: string;
  points?: { icon: string; text: string }[];
  button?: { label: string; link: string; type: string };
}

interface DashboardPreferences extends Envelope<{ key: string }[]> {
  personaId?: string;
}

export interface ShortcutChanges {
  partyId: string | null;
  add: Shortcut[];
  delete: Shortcut[];
  personaId: string;
}

/** What the home screen shows in addition to the member's configuration. */
export const dashboardOperations = {
  dashboardAccessRules: post<
    Record<string, unknown>,
    Envelope<{ rules: Readonly<Record<string, AccessRight>> }>
  >('/dashboard/accessRules?{tx}', 'request'),
  /** The number of unread items for each shortcut's key. */
  getBadges: get<void, Readonly<Record<string, number>>>('/dashboard/badges?{tx}'),
  getDashboardContent: post<Record<string, unknown>, Envelope<HomeContents>>(
    '/dashboard/homeContents?{tx}',
    'request',
  ),
  getDashboardPreferences: get<{ partyId?: string | null }, DashboardPreferences>(
    '/dashboard/preferences?{tx}[&partyId={partyId}]',
  ),
  postDashboardPreferences: post<ShortcutChanges, { responseCode: string | number }>(
    '/dashboard/preferences?{tx}',
    eachSent('partyId', 'add', 'delete', 'personaId'),
  ),
  getPlanRenewals: post<Record<string, unknown>, Envelope<PlanRenewal>>(
    '/dashboard/planRenewals?{tx}',
    'request',
  ),
  /** The member's photo as Base64 text. */
  getProfileImage: get<void, string>('/accountmanagement/profileImage?{tx}', undefined, {
    answersText: 'plain',
  }),
  postMedicareOTC: post<void, Envelope<OtcCard[]>>('/dashboard/medicareOTC?{tx}'),
} satisfies Record<string, Operation>;
