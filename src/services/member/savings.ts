import { type Operation, operationsOf } from '../operation';
import type { Envelope } from '../response';

const { get, post } = operationsOf('member');

interface Translated {
  _id: string;
  en: string;
  es: string;
}

interface LabelledAmount {
  _id: string;
  text?: Translated;
  value?: string;
}

export interface HsaSummary {
  _id?: string;
  title?: Translated;
  currentBalance?: LabelledAmount;
  contribution?: LabelledAmount;
  distribution?: LabelledAmount;
}

/** The status in the body counts, not the HTTP status. */
interface HsaAnswer extends Envelope<HsaSummary> {
  status: { code: string; message?: string };
}

export interface SavingsAccount {
  AccountId: string;
  AvailableBalance: string | number;
  Contributions: string | number;
  Distributions: string | number;
  Status: string;
}

export interface MemberBalance {
  GetMemberBalanceResult: { SavingsAccountInfos: { SavingsAccountInfo: SavingsAccount[] } };
}

export interface FsaInit {
  endpoints: { key: string; url: string }[];
  urls: { mlrUrl?: string };
}

/** Health savings, flexible spending and rebates. */
export const savingsOperations = {
  getHsa: get<string, HsaAnswer>('/spending/hsa?{tx}&vendor={vendor}'),
  getHsaData: post<Record<string, unknown>, HsaAnswer>('/spending/hsaData?{tx}', 'request'),
  getMemberBalance: get<void, Envelope<MemberBalance>>('/spending/memberBalance?{tx}'),
  geFsaInit: get<void, Envelope<FsaInit>>('/spending/fsaInit?{tx}'),
  getMedicalLossRatios: get<void, Envelope<{ rebateYear: string }[]>>('/spending/medicalLossRatios?{tx}'),
} satisfies Record<string, Operation>;
