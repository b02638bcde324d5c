/*
 * Writes the bills of a plan's ledger as claims, each with a record for the list and matching
 * details. claimsOf fetches the decided bills, claimOf translates each one, and sumsOf adds up its
 * lines, so that the totals in both parts agree. Finished lists are kept in a map and handed out
 * again, so callers must copy a claim before they change it, as withAppeal in claimsFor.ts does.
 */
import type { ClaimDetails, ClaimRecord } from '../../../src/services/member/claims';
import type { Language } from '../../../src/services/member/session';
import type { Words } from '../../words';
import { day } from '../days';
import { kindOf } from '../planYear';
import type { Bill } from './bills';
import { diagnoses, kinds, reasons, type ServiceName, services } from './catalogue';
import { sumsOf } from './costs';
import { lastDayToAppeal } from './deadlines';
import { households } from './households';
import { type DecidedBill, ledgerOf } from './ledger';

export interface DemoClaim {
  bill: Bill;
  record: ClaimRecord;
  details: ClaimDetails;
}

/** The plan decides a week after the care. */
export const daysSinceDecision = ({ days }: Bill) => days - 7;

/**
 * The wider type allows a lookup with any service and makes undefined a possible result.
 */
const FOUND: Partial<Record<ServiceName, Words>> = diagnoses;
/**
 * Only the first service counts: a scan with a contrast agent gets the knee pain. A bill without
 * services has no diagnosis.
 */
const diagnosisOf = ({ services: [first] }: Bill) => first && FOUND[first];

function claimOf({ bill, id, date, person, lines }: DecidedBill, contract: string, language: Language) {
  const { status, kind, provider, appeal, reason } = bill;
  const patient = households[contract]?.people[person];
  const records = lines.map(({ service, costs }, place) => ({
    claimServiceDateStart: date,
    claimServiceDateEnd: date,
    serviceProvider: provider,
    serviceType: kinds[kind][language],
    procedureCd: services[service].code,
    procedureCdDesc: services[service].name[language],
    remarks: place > 0 && status === 'Partially Paid' ? reasons.partly[language] : undefined,
    ...costs,
  }));
  // Amounts that aren't known stay undefined. A pending skin examination has a charge of 310 but
  // no member's share, and decidedClaimsFor leaves out such claims.
  const sums = sumsOf(records);
  const shared = {
    status,
    type: kinds[kind][language],
    claimAppealed: appeal ? 'Y' : undefined,
    memberFname: patient?.firstName,
    memberLname: patient?.lastName,
  };
  const isRefused = status === 'Denied' || status === 'Partially Paid';
  // For care 26 days ago, the decision was 19 days ago. The time to appeal runs from then, not
  // from the day of care.
  const decided = day({ days: -daysSinceDecision(bill) });
  return {
    bill,
    record: {
      ...shared,
      id,
      serviceDescription: records.map(({ procedureCdDesc }) => procedureCdDesc).join(', '),
      facility: provider,
      service: date,
      claimCharge: sums.providerBilled,
      totalMemberResponsibility: sums.totalMemberResponsibility,
      appeal: appeal && { receivedDateTm: day({ days: -appeal.days }) },
    },
    details: {
      claimDetails: {
        ...shared,
        claimNb: id,
        providerName: provider,
        diagnosisDescription: diagnosisOf(bill)?.[language],
        statusReason: reason && reasons[reason][language],
        svcFromDt: date,
        svcThroughDt: date,
        appealDeadline: isRefused ? lastDayToAppeal(kindOf(contract), decided) : undefined,
      },
      services: records,
      claimPaid: sums,
      pharmacyCoupons: bill.coupons?.map(amountApplied => ({ amountApplied })),
    },
  };
}

const written = new Map<string, DemoClaim[]>();

/** The claims of everybody on a plan, newest first. They are created once a day, like the ledger. */
export function claimsOf(contract: string, language: Language): readonly DemoClaim[] {
  // The language is part of the key because the texts are already translated, and the day because
  // all dates are relative to it.
  const name = `${contract} ${language} ${day()}`;
  // The ledger runs from oldest to newest. Reversing in place leaves it alone, since map has made
  // a new array.
  const claims =
    written.get(name) ??
    ledgerOf(contract)
      .map(decided => claimOf(decided, contract, language))
      .reverse();
  written.set(name, claims);
  return claims;
}
