/*
 * Makes up a plan's authorization requests from the short list in WISHES. authorizationsOf goes
 * through that list again and again, and authorizationOf derives date, patient, status and id from
 * the index and the contract. The list record and the details are built together, so they agree on
 * all of these. Nothing is stored: dates are counted from the current day on each call.
 */
import type { AuthorizationDetails, AuthorizationRecord } from '../../../src/services/member/authorizations';
import type { Language } from '../../../src/services/member/session';
import type { Words } from '../../words';
import { day } from '../days';
import { daysSinceEnd, kindOf } from '../planYear';
import { diagnoses, type Kind, kinds, reasons, type ServiceName, services } from './catalogue';
import { lastDayToAppeal } from './deadlines';
import { fourDigits } from './fourDigits';
import { households } from './households';
import { ledgerOf } from './ledger';

interface Wish {
  /**
   * Left out for one wish, whose record and details then have no facility.
   */
  provider?: string;
  kind: Kind;
  services: readonly ServiceName[];
  /**
   * The status while the request is the newest one. authorizationOf turns an older "Pending" into
   * "Approved".
   */
  status: string;
  diagnosis: Words;
}

/**
 * The catalogue names diagnoses after the service they were first ordered for. Here they are
 * renamed, because the knee pain is also the diagnosis for surgery.
 */
const { mri: knee, therapy: back } = diagnoses;

/** Treatments that doctors ask the plan to approve. */
const WISHES: readonly Wish[] = [
  {
    provider: 'Calvera Imaging Center',
    kind: 'medical',
    services: ['mri', 'contrast'],
    status: 'Pending',
    diagnosis: knee,
  },
  {
    provider: 'Clínica Ñandú, Fisioterapia',
    kind: 'medical',
    services: ['therapy'],
    status: 'Approved',
    diagnosis: back,
  },
  {
    provider: 'Saint Marguerite Children’s Hospital and Rehabilitation Center of Northern Calvera',
    kind: 'hospital',
    services: ['surgery', 'therapy'],
    status: 'Partial',
    diagnosis: knee,
  },
  { kind: 'medical', services: ['xray'], status: 'Closed', diagnosis: back },
  {
    provider: 'Calvera Imaging Center',
    kind: 'medical',
    services: ['mri'],
    status: 'Denied',
    diagnosis: knee,
  },
];

/**
 * The number of requests follows the number of bills in the ledger up to this limit: 10 bills give
 * 10 requests, 40 give 27.
 */
const MOST = 27;
/**
 * Days between one request's treatment and the next older one's.
 */
const EVERY = 26;
/** How many days before the treatment doctors ask. */
const AHEAD = 9;
/**
 * Counted from the day the request came in. The time to appeal a refusal starts when these days
 * are over.
 */
const DAYS_TO_DECIDE = 3;

interface DemoAuthorization {
  record: AuthorizationRecord;
  details: AuthorizationDetails;
}

/** How many treatments one request is for. */
const timesOf = (name: ServiceName) => (name === 'therapy' ? 12 : 1);

/** The plan's decision on one service. If it approves only part of a request, that is the first service. */
export function decisionOn(name: ServiceName, status: string, position: number) {
  const serviceRequested = timesOf(name);
  const isDecided = !['Pending', 'Open'].includes(status);
  // Without a decision the other fields are absent, not 0, so that nothing looks approved or
  // denied yet.
  if (!isDecided) return { serviceRequested };
  // Any decided status but "Denied" and "Partial" approves everything, "Closed" included. For
  // "Partial" with surgery and therapy, position 0 gets 1 of 1 approved, and position 1 has all 12
  // treatments denied.
  const isApproved = status !== 'Denied' && (status !== 'Partial' || position === 0);
  return {
    serviceRequested,
    serviceApproved: isApproved ? serviceRequested : 0,
    serviceDenied: isApproved ? 0 : serviceRequested,
    serviceDecision: isApproved ? 'Approved' : 'Denied',
  };
}

function authorizationOf(wish: Wish, index: number, contract: string, language: Language): DemoAuthorization {
  const { provider, kind, diagnosis } = wish;
  const ended = daysSinceEnd(contract);
  // The plan decides within days, so only the newest request is still open.
  const status = wish.status === 'Pending' && (index > 0 || ended) ? 'Approved' : wish.status;
  const people = households[contract]?.people ?? [];
  // People take turns by index. For an unknown contract the list is empty, the index becomes NaN
  // and the patient undefined, so the names stay empty.
  const patient = people[index % people.length];
  // On a running plan, index 0 is 9 days ahead, index 1 is 17 days ago and index 2 is 43 days ago.
  // On an ended plan the newest treatment falls on the plan's end instead.
  const days = (ended ? -ended : AHEAD) - index * EVERY;
  const date = day({ days });
  const id = `PA-${date.replaceAll('-', '')}-${fourDigits(contract, date, index)}`;
  const type = kinds[kind][language];
  // For index 4 on a running plan, the treatment was 95 days ago, the request came in 104 days
  // ago, and the decision fell 101 days ago.
  const received = days - AHEAD;
  const isRefused = status === 'Denied' || status === 'Partial';
  // A status without an entry, such as "Approved", gives undefined and therefore no reason.
  const statusReason = {
    Pending: reasons.authorizationOpen,
    Partial: reasons.therapyLater,
    Denied: reasons.therapyFirst,
  }[status]?.[language];
  // The record's serviceDecision is only set for "Closed" and "Denied". A partial decision can't
  // be told in one word, so it shows in the services of the details.
  return {
    record: {
      id,
      certNumber: id,
      serviceDate: date,
      type,
      serviceDescription: wish.services.map(name => services[name].name[language]).join(', '),
      facility: provider,
      status,
      memberFname: patient?.firstName,
      memberLname: patient?.lastName,
      statusReason,
      serviceDecision: { Closed: 'Approved', Denied: 'Denied' }[status],
    },
    details: {
      id,
      status,
      statusReason,
      appealDeadline: isRefused
        ? lastDayToAppeal(kindOf(contract), day({ days: received + DAYS_TO_DECIDE }))
        : undefined,
      type,
      facility: provider,
      primaryDiagnosisCode: { description: diagnosis[language] },
      user: { ...patient, memberId: contract.replace('C', 'KX') },
      breakdown: { certnumber: id, recievedDate: day({ days: received }) },
      services: wish.services.map((name, position) => ({
        serviceDateStart: date,
        serviceDateEnd: date,
        serviceProvider: provider,
        serviceType: type,
        procedureCd: services[name].code,
        procedureCdDesc: services[name].name[language],
        ...decisionOn(name, status, position),
      })),
    },
  };
}

/** All requests for the people on a plan, newest first. Supplements don't need any. */
export const authorizationsOf = (contract: string, language: Language): DemoAuthorization[] =>
  Array.from(
    { length: kindOf(contract) === 'supplement' ? 0 : Math.min(ledgerOf(contract).length, MOST) },
    (_, index) => authorizationOf(WISHES[index % WISHES.length] as Wish, index, contract, language),
  );
