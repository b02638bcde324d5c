import { walletPassRequest } from '@/components/outside/wallet/walletPassRequest';
import { getOrvStatus } from '@/member/contracts';
import { CardScreen } from '../CardScreen';
import type { Generation } from '../generation';

const generation: Generation = {
  asksFor: [['idCardInit', 'idCards']],
  passRequest: (root, card) =>
    walletPassRequest(card, { isOrv: getOrvStatus(root), vk: card.vk || '', tl: card.tl || '' }),
  addressOf: account => {
    const permanent = account.findLast(({ type }) => type?.includes('permanent'));
    return permanent && { ...permanent, type: undefined };
  },
  closesNotice: getOrvStatus,
};

export default function IdCard() {
  return <CardScreen generation={generation} />;
}
