import { type Operation, operationsOf, sent } from '../operation';
import type { Envelope } from '../response';
import type { AccessRight } from './configuration';

const { get, post, put, remove } = operationsOf('member');

export interface MemberAddress {
  type?: string;
  addressLine1?: string;
  addressLine2?: string;
  city?: string;
  state?: string;
  postalCode?: string;
  countyCode?: string;
  countyName?: string;
}

/** A phone number or an e-mail address. */
export interface MemberContact {
  type: string;
  value?: string;
  verified?: boolean;
}

interface MemberAccount {
  addresses?: MemberAddress[];
  contacts?: MemberContact[];
  emergencyContacts?: object[];
}

/** What the signed-in person may do with the account. */
export type AccountConfiguration = Envelope<{
  rules?: { caregivers?: AccessRight; delegate?: { removeCaregiver?: AccessRight } };
}>;

/** Whose account it is, where it isn't the signed-in member's. */
export interface AccountRequest {
  partyId?: string | null;
  transaction?: string | null;
}

interface ProfilePhoto {
  /** Browsers hold the file itself. */
  profile: { fileName: string; uri: string; width: number; height: number; type: string } | Blob;
  partyId?: string;
}

/** An app of somebody else that may read the member's data. */
interface OutsideApp {
  appId: string;
  appName?: string;
  since?: string;
}

interface Dependent {
  partyId: string;
  firstName?: string;
  lastName?: string;
  email?: string;
}

interface DependentInvitation {
  userPartyId: string;
  userEmail: string;
}

export const accountOperations = {
  getMyAccount: get<AccountRequest, Envelope<MemberAccount>>(
    '/accountmanagement/member?{tx}[&partyId={partyId}]',
  ),
  getMyAccountMemberDetail: get<AccountRequest, Envelope<Record<string, unknown>>>(
    '/accountmanagement/memberDetail?{tx}[&partyId={partyId}]',
  ),
  getPhoto: post<ProfilePhoto, unknown>(
    '/accountmanagement/photo?{tx}',
    {
      profile: ({ profile }) => (profile instanceof Blob ? profile : { ...profile, name: profile.fileName }),
      partyId: sent('partyId'),
    },
    { multipart: true },
  ),
  deletePhoto: remove<object | undefined, unknown>('/accountmanagement/photo?{tx}'),
  getDependentsInfo: get<AccountRequest, Envelope<{ created?: Dependent[]; notCreated?: Dependent[] }>>(
    '/accountmanagement/dependents?{tx}',
  ),
  inviteDependentsInfo: post<DependentInvitation, unknown>(
    '/accountmanagement/dependents/invitations?{tx}',
    'request',
  ),
  resendInviteDependentsInfo: put<DependentInvitation, unknown>(
    '/accountmanagement/dependents/invitations?{tx}',
    'request',
  ),
  getThirdPartyAppsInfo: get<AccountRequest, Envelope<OutsideApp[]>>('/accountmanagement/outsideApps?{tx}'),
  deleteThirdPartyApps: remove<{ appId: string }, unknown>('/accountmanagement/outsideApps/{appId}?{tx}'),
} satisfies Record<string, Operation>;
