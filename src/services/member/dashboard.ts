import { eachSent } from '../fields';
import { type Operation, operationsOf } from '../operation';
import type { Envelope } from '../response';
import type { AccessRight } from './configuration';

const { get, post } = operationsOf('member');

export interface Alert {
  id: string;
  lastModified: string;
  [field: string]: unknown;
}

export interface ShortcutChanges {
  partyId: string | null;
  add: unknown[];
  delete: unknown[];
  personaId: string;
}

/** What the home shows beside the member's configuration. */
export const dashboardOperations = {
  dashboardAccessRules: post<Record<string, unknown>, Envelope<{ rules: Record<string, AccessRight> }>>(
    '/dashboard/accessRules?{tx}',
    'request',
  ),
  /** Unread counts by the key of the shortcut. */
  getBadges: get<void, Record<string, number>>('/dashboard/badges?{tx}'),
  getDashboardContent: post<Record<string, unknown>, Envelope<{ alerts?: Alert[] }>>(
    '/dashboard/homeContents?{tx}',
    'request',
  ),
  getDashboardPreferences: get<
    { partyId?: string | null },
    Envelope<{ key: string }[]> & { personaId?: string }
  >('/dashboard/preferences?{tx}[&partyId={partyId}]'),
  postDashboardPreferences: post<ShortcutChanges, { responseCode: string | number }>(
    '/dashboard/preferences?{tx}',
    eachSent('partyId', 'add', 'delete', 'personaId'),
  ),
  getPlanRenewals: post<Record<string, unknown>, Envelope<{ cws_url?: string }>>(
    '/dashboard/planRenewals?{tx}',
    'request',
  ),
  /** The member's photo as Base64 text. */
  getProfileImage: get<void, string>('/accountmanagement/profileImage?{tx}'),
  /** The cards of the over-the-counter benefit. */
  postMedicareOTC: post<void, Envelope<{ id: string; [field: string]: unknown }[]>>(
    '/dashboard/medicareOTC?{tx}',
  ),
} satisfies Record<string, Operation>;
