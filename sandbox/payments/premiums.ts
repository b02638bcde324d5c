import { day, startOfMonth } from '../members/days';

/** What happens when a card or an account is charged. */
export type Conduct = 'pays' | 'refuses' | 'is looked at' | 'fails twice';

export interface DemoMethod {
  brand?: string;
  fundingType?: string;
  bankName?: string;
  lastFour: string;
  expirationDt?: string;
  conduct?: Conduct;
}

export interface Premium {
  /** The amount of the latest bill. For other months, use `premiumIn`. */
  monthly: number;
  product: 'Health' | 'Dental' | 'Vision';
  /** For a plan that the app only knows from its bills: its name, and the same member's plan to which it belongs. */
  besides?: { contractId: string; planName: string };
  /** The due date of the latest bill. If omitted, everything is paid. */
  due?: () => string;
  isAutomatic?: boolean;
  /** While autopay is on, the plan doesn't accept other payments. */
  paysByAutopayOnly?: boolean;
  /** Starting with the preferred one. */
  methods: readonly DemoMethod[];
  /** The premium is taken from the member's pension. */
  paymentType?: 'ssa';
  /** The bills are among the member's documents. */
  platformType?: 'dalvora';
  /** The employer's number, if the employer pays. */
  billAssocCode?: string;
}

/** Premiums are due on the first day of the month that they pay for. */
const nextMonth = () => startOfMonth(1);

const RISE = 1.04;
const yearOf = (date: string) => Number(date.slice(0, 4));

/** The price of a month. Plans get more expensive each year, starting with the bill for January. */
export function premiumIn({ monthly, due = startOfMonth }: Premium, month: string) {
  const rises = yearOf(month) - yearOf(due());
  return Math.round(monthly * RISE ** rises * 100) / 100;
}

/** Cards expire in a few years, always at the end of a month. */
const expiry = (years: number) => day({ years }).replace(/(\d\d)(\d\d)-(\d\d)-.*/, '$3/$2');

const creditCard: DemoMethod = {
  brand: 'Visa',
  fundingType: 'credit',
  lastFour: '1111',
  expirationDt: expiry(2),
};
const debitCard: DemoMethod = {
  brand: 'Mastercard',
  fundingType: 'debit',
  lastFour: '0016',
  expirationDt: expiry(1),
};
const account: DemoMethod = { bankName: 'Calvera Savings Bank', lastFour: '6789' };
const refusedCard: DemoMethod = { ...creditCard, lastFour: '0127', conduct: 'refuses' };

/** The premium of each contract, and what is due when the sandbox starts. */
export const PREMIUMS: Readonly<Record<string, Premium>> = {
  C1001: {
    monthly: 412.5,
    product: 'Health',
    due: nextMonth,
    isAutomatic: true,
    methods: [creditCard, account],
  },
  C1002: { monthly: 27.4, product: 'Health', due: nextMonth, methods: [debitCard, refusedCard] },
  C1003: { monthly: 189.2, product: 'Health', methods: [], paymentType: 'ssa' },
  C1004: { monthly: 74.5, product: 'Health', due: nextMonth, methods: [creditCard] },
  C1014: { monthly: 310, product: 'Health', methods: [], billAssocCode: 'G-2200' },
  C1015: {
    monthly: 18.6,
    product: 'Dental',
    besides: { contractId: 'C1014', planName: 'Sample Retiree Dental' },
    due: () => day({ days: -5 }),
    methods: [creditCard, account],
  },
  C1016: {
    monthly: 9.4,
    product: 'Vision',
    besides: { contractId: 'C1014', planName: 'Sample Retiree Vision' },
    methods: [],
    paymentType: 'ssa',
  },
  C1024: {
    monthly: 21.5,
    product: 'Dental',
    due: nextMonth,
    methods: [creditCard],
    platformType: 'dalvora',
  },
  C1005: { monthly: 164.9, product: 'Health', due: () => day({ days: -12 }), methods: [account] },
  C1008: {
    monthly: 228.1,
    product: 'Health',
    isAutomatic: true,
    paysByAutopayOnly: true,
    methods: [debitCard],
  },
};

const BILLED_TOGETHER = [
  ['C1004', 'C1024'],
  ['C1014', 'C1015', 'C1016'],
];

/** The contracts whose premiums are shown and paid together. */
export const accountOf = (contractNumber: string): readonly string[] =>
  BILLED_TOGETHER.find(account => account.includes(contractNumber)) ??
  (PREMIUMS[contractNumber] ? [contractNumber] : []);
