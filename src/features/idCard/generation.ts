import type { MemberAddress } from '@/services/member/account';
import type { IdCardRecord, WalletPassRequest } from '@/services/member/idCard';
import type { Piece } from './useCards';

/** In what the generations of the ID card differ. */
export interface Generation {
  /** Cards are always drawn from data, even where the plan keeps pictures of them. */
  isDrawn?: boolean;
  /** Each group is asked for once the one before it is answered. */
  asksFor: readonly (readonly Piece[])[];
  /** Health plans get their document without asking, so that it opens at once. */
  loadsDocument?: boolean;
  passRequest: (root: object, card: IdCardRecord) => WalletPassRequest;
  offersMail?: (card?: IdCardRecord) => boolean;
  /** Where a card by mail goes; nothing while the account that names it is not loaded. */
  addressOf: (account: readonly MemberAddress[], card?: IdCardRecord) => MemberAddress | undefined;
  /** Whether the word about a card by mail goes by itself. */
  closesNotice?: (root: object) => boolean;
}
