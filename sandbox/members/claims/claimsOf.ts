import type { ClaimDetails, ClaimRecord } from '../../../src/services/member/claims';
import type { Language } from '../../../src/services/member/session';
import { day } from '../days';
import { diagnoses, kinds, reasons, type ServiceName, services, type Words } from './catalogue';
import { costsOf, sumsOf } from './costs';
import { type Bill, billsOf, households } from './households';

export interface DemoClaim {
  bill: Bill;
  record: ClaimRecord;
  details: ClaimDetails;
}

const DAYS_TO_APPEAL = 180;

const numberOf = (date: string, position: number) =>
  `${date.slice(0, 4)}-${date.slice(5).replace('-', '')}-${String((position % 97) + 1).padStart(2, '0')}`;

const FOUND: Partial<Record<ServiceName, Words>> = diagnoses;
const diagnosisOf = ({ services: [first] }: Bill) => first && FOUND[first];

function claimOf(bill: Bill, position: number, contract: string, language: Language): DemoClaim {
  const { status, kind, provider, appeal, reason } = bill;
  const date = day({ days: -bill.days });
  const people = households[contract]?.people ?? [];
  const patient = people[Math.min(bill.person ?? 0, people.length - 1)];
  const lines = bill.services.map((name, place) => ({
    claimServiceDateStart: date,
    claimServiceDateEnd: date,
    serviceProvider: provider,
    serviceType: kinds[kind][language],
    procedureCd: services[name].code,
    procedureCdDesc: services[name].name[language],
    remarks: place > 0 && status === 'Partially Paid' ? reasons.partly[language] : undefined,
    ...costsOf({ name, position: place, status, contract }),
  }));
  const sums = sumsOf(lines);
  const shared = {
    status,
    type: kinds[kind][language],
    claimAppealed: appeal ? 'Y' : undefined,
    memberFname: patient?.firstName,
    memberLname: patient?.lastName,
  };
  const id = numberOf(date, position);
  const isRefused = status === 'Denied' || status === 'Partially Paid';
  return {
    bill,
    record: {
      ...shared,
      id,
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
        appealDeadline: isRefused ? day({ days: DAYS_TO_APPEAL - bill.days }) : undefined,
      },
      services: lines,
      claimPaid: sums,
      pharmacyCoupons: bill.coupons?.map(amountApplied => ({ amountApplied })),
    },
  };
}

const written = new Map<string, DemoClaim[]>();

/** The claims of everybody on a plan, the newest first. There may be a thousand, so they are written once a day. */
export function claimsOf(contract: string, language: Language): readonly DemoClaim[] {
  const household = households[contract];
  if (!household) return [];
  const name = `${contract} ${language} ${day({ days: 0 })}`;
  const claims =
    written.get(name) ?? billsOf(household).map((bill, index) => claimOf(bill, index, contract, language));
  written.set(name, claims);
  return claims;
}
