import type { FsaInit, MemberBalance, SavingsAccount } from '@/services/member/savings';

const ACCOUNT_PAGE = 'heq';

/** The back end leaves out any step of the way to the accounts. */
export const accountsIn = (balance: Partial<MemberBalance> | undefined): readonly SavingsAccount[] =>
  balance?.GetMemberBalanceResult?.SavingsAccountInfos?.SavingsAccountInfo ?? [];

/** Where the accounts and the rebates are looked after. */
export const pagesIn = (init: Partial<FsaInit> | undefined) => ({
  account: init?.endpoints?.find(({ key }) => key === ACCOUNT_PAGE)?.url ?? '',
  rebates: init?.urls?.mlrUrl ?? '',
});

/** Enough of an account's number to know it by: its second half. */
export const maskText = (text: string) => text && `****${text.slice(Math.floor(text.length / 2))}`;
