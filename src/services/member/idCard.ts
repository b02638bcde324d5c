import { eachGiven } from '../fields';
import { type Operation, operationsOf } from '../operation';
import type { Envelope } from '../response';
import type { AccessRight } from './configuration';
import type { Contract } from './session';

const { get, post } = operationsOf('member');

export interface IdCardRecord {
  /** Base64 text: the front, or the whole card if `fileType` is "PDF". */
  frontImage?: string;
  back?: string | null;
  fileType?: string;
  contractType?: 'HEALTH' | 'DENTAL' | string;
  memberFirstName?: string;
  memberLastName?: string;
  alphaPrefix?: string;
  memberNumber?: string;
  groupNumber?: string;
  groupDivisionNumber?: string;
  primaryCareProvider?: string;
  rxbin?: string;
  rxpcn?: string;
  rxIssuer?: string;
  rxGrp?: string;
  cmsNumber?: string;
  brandName?: string;
  planName?: string;
  planNumber?: number;
  tl?: string;
  vk?: string;
  homeAddress?: {
    addressline1?: string;
    addressline2?: string;
    city?: string;
    state?: string;
    zipCode?: string;
  };
}

/** The cost shares as they appear on the virtual card. */
export interface VirtualCard {
  memberName?: string;
  memberFirstName?: string;
  memberLastName?: string;
  uccBenefit?: string;
  pcpBenefit?: string;
  virtualVisitBenefit?: string;
  virtualVisitSpecialist?: string;
  specialistBenefit?: string;
  healthDedInn?: string;
  healthDedOon?: string;
  healthOopInn?: string;
  healthOopOon?: string;
}

/** What the signed-in person may do with the cards. */
interface IdCardInit {
  rules?: { idCardByMail?: AccessRight };
}

interface Physician {
  firstName?: string;
  lastNameOrBusinessName?: string;
}

export interface IdCardPdfRequest {
  memberId?: string;
  firstName?: string;
  lastName?: string;
  dateOfBirth?: string;
  groupNumber?: string;
  effectiveDate?: string;
  personNb?: string;
}

export interface CardByMailRequest {
  addressType?: string;
  AddressLine1?: string;
  AddressLine2?: string;
  City?: string;
  State?: string;
  ZipCode?: string;
}

/** Every field of the card as text, "" if it is empty. */
export type WalletPassRequest = Readonly<Record<string, unknown>> & { id: string };

/** A refusal has the code -1 or -2, and the number of days until the member may ask again. */
export interface CardByMailAnswer extends Envelope<unknown> {
  responseCode?: number;
  daysUntilNewRequest?: number;
}

export const idCardOperations = {
  getInit: post<Record<string, never>, IdCardInit>('/documents/idCardInit?{tx}', 'request'),
  getIdCard: post<Record<string, never>, Envelope<IdCardRecord[]>>('/documents/idCards?{tx}', 'request'),
  getVirtualCard: post<Record<string, never>, Envelope<VirtualCard>>(
    '/documents/virtualIdCard?{tx}',
    'request',
  ),
  getMedicareIdCard: post<Partial<Contract>, Envelope<IdCardRecord>>(
    '/documents/medicareIdCard?{tx}',
    'request',
  ),
  downloadIDCards: post<IdCardPdfRequest, Envelope<{ pdfBytes: string }>>(
    '/documents/idCardBytes?{tx}&docType=pdf',
    eachGiven(
      '',
      'memberId',
      'firstName',
      'lastName',
      'dateOfBirth',
      'groupNumber',
      'effectiveDate',
      'personNb',
    ),
  ),
  getIdCardByMail: post<CardByMailRequest, CardByMailAnswer>('/documents/idCardByMail?{tx}', 'request'),
  /** The pass for the phone's wallet. */
  getPass: get<void, string>('/mobile/pass?{tx}', undefined, { answersText: 'plain' }),
  /** The same for a card whose fields the app sends. The response is the pass as Base64 text. */
  createPass: post<WalletPassRequest, string>('/mobile/pass?{tx}', 'request', {
    answersText: 'plain',
  }),
  /** The primary care physician named on the card. */
  getHMO: get<void, Physician>('/mycareteam/pcp?{tx}'),
} satisfies Record<string, Operation>;
