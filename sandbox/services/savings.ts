/*
 * Answers questions about health savings accounts and premium rebates from a fixed table, looked
 * up by the contract number of the call. Contracts that aren't in the table get an empty entry, so
 * the operations need no special case for them. Nothing here changes the table. Amounts are texts
 * that are ready to show, with commas for thousands, and can't be added up as they are.
 */
import { type HsaSummary, type SavingsAccount, savingsOperations } from '../../src/services/member/savings';
import { answer, type Call } from '../answering';
import { day } from '../members/days';
import { contractOf, mayChange } from '../members/openPlan';

interface Savings {
  accounts: SavingsAccount[];
  /** How many past years have a rebate. */
  rebates: number;
}

/** By contract number. All others don't have any savings. */
const SAVINGS: Readonly<Record<string, Savings>> = {
  C1001: {
    accounts: [
      {
        AccountId: '****1920',
        AvailableBalance: '2,480.50',
        Contributions: '1,800.00',
        Distributions: '319.50',
        Status: 'Open',
      },
    ],
    rebates: 1,
  },
  C1004: {
    accounts: [
      {
        AccountId: '****2267',
        AvailableBalance: '640.00',
        Contributions: '600.00',
        Distributions: '0.00',
        Status: 'Open',
      },
      {
        AccountId: '****3518',
        AvailableBalance: '0.00',
        Contributions: '0.00',
        Distributions: '75.20',
        Status: 'Closed',
      },
    ],
    rebates: 3,
  },
};

/**
 * All contracts without savings share this one object, so nobody may change it.
 */
const NO_SAVINGS: Savings = { accounts: [], rebates: 0 };

const savingsOf = (contract: string) => SAVINGS[contract] ?? NO_SAVINGS;

const words = (_id: string, en: string, es: string) => ({ _id, en, es });

/**
 * Sums up the first account alone. For C1004 that is the open one with 640.00, so the closed one
 * must stay behind it in the table. Without accounts, each amount is 0.00.
 */
const summaryOf = ([account]: SavingsAccount[]): HsaSummary => {
  // The default for value applies when account is undefined. It sits before required parameters,
  // so callers have to pass undefined explicitly and can't leave it out.
  const sum = (_id: string, value: string | number = '0.00', en: string, es: string) => ({
    _id,
    text: words(`${_id}-text`, en, es),
    value: String(value),
  });
  return {
    _id: 'hsa',
    title: words('hsa-title', 'Health savings account', 'Cuenta de ahorros para la salud'),
    currentBalance: sum('balance', account?.AvailableBalance, 'Current balance', 'Saldo actual'),
    contribution: sum('contribution', account?.Contributions, 'Contributions', 'Depósitos'),
    distribution: sum('distribution', account?.Distributions, 'Distributions', 'Retiros'),
  };
};

const thisYear = () => Number(day().slice(0, 4));

const answerSummary = (call: Call) => ({
  status: { code: '200' },
  data: summaryOf(savingsOf(contractOf(call)).accounts),
});

answer(savingsOperations, {
  getHsa: answerSummary,
  getHsaData: answerSummary,
  getMemberBalance: call => ({
    data: {
      GetMemberBalanceResult: {
        SavingsAccountInfos: { SavingsAccountInfo: savingsOf(contractOf(call)).accounts },
      },
    },
  }),
  // Somebody who may only look gets no links at all. Others get the link to the account if there
  // is one, and the link to the rebates if there are any, independently of each other.
  geFsaInit: call => {
    const { accounts, rebates } = savingsOf(contractOf(call));
    if (!mayChange(call)) return { data: { endpoints: [], urls: {} } };
    return {
      data: {
        endpoints: accounts.length ? [{ key: 'heq', url: 'https://example.com/savings-account' }] : [],
        urls: rebates ? { mlrUrl: 'https://example.com/rebates' } : {},
      },
    };
  },
  // Counts back from last year. With 3 rebates in 2031, the years are 2030, 2029 and 2028; with 0,
  // the list is empty.
  getMedicalLossRatios: call => ({
    data: Array.from({ length: savingsOf(contractOf(call)).rebates }, (_, back) => ({
      rebateYear: String(thisYear() - 1 - back),
    })),
  }),
});
