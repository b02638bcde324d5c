import type { MemberAddress } from '@/services/member/account';
import type { IdCardRecord, WalletPassRequest } from '@/services/member/idCard';
import type { Piece } from './useCards';

/** The differences between the generations of the ID card. */
export interface Generation {
  /** Cards are always drawn from data, even if the plan has pictures of them. */
  isDrawn?: boolean;
  /** The data to load, in groups. Each group is requested after the previous one has been answered. */
  asksFor: readonly (readonly Piece[])[];
  /** Loads the document for health plans in advance, so that it opens immediately. */
  loadsDocument?: boolean;
  passRequest: (root: object, card: IdCardRecord) => WalletPassRequest;
  offersMail?: (card?: IdCardRecord) => boolean;
  /** The address to which a card is sent. Undefined until the account has loaded. */
  addressOf: (account: readonly MemberAddress[], card?: IdCardRecord) => MemberAddress | undefined;
  /** Whether the message about ordering a card disappears automatically. */
  closesNotice?: (root: object) => boolean;
}
