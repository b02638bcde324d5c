import type { FsaInit, MemberBalance, SavingsAccount } from '@/services/member/savings';

const ACCOUNT_PAGE = 'heq';

/** Reads the accounts from the answer, in which any level may be missing. */
export const accountsIn = (balance: Partial<MemberBalance> | undefined): readonly SavingsAccount[] =>
  balance?.GetMemberBalanceResult?.SavingsAccountInfos?.SavingsAccountInfo ?? [];

/** The addresses of the pages for managing accounts and rebates. */
export const pagesIn = (init: Partial<FsaInit> | undefined) => ({
  account: init?.endpoints?.find(({ key }) => key === ACCOUNT_PAGE)?.url ?? '',
  rebates: init?.urls?.mlrUrl ?? '',
});

/** Hides the first half of an account number, which leaves enough to recognise it. */
export const maskText = (text: string) => text && `****${text.slice(Math.floor(text.length / 2))}`;
