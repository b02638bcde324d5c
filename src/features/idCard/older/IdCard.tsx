import { walletPassRequest } from '@/components/outside/wallet/walletPassRequest';
import { getOrvStatus } from '@/member/plan/contracts';
import { type CardParams, CardScreen } from '../CardScreen';
import type { Generation } from '../generation';

const generation: Generation = {
  asksFor: [['idCardInit', 'idCards']],
  passRequest: (root, card) =>
    walletPassRequest(card, { isOrv: getOrvStatus(root), vk: card.vk || '', tl: card.tl || '' }),
  addressOf: account => {
    // Some members have only given the plan a mailing address.
    const address = account.findLast(({ type }) => type?.includes('permanent')) ?? account[0];
    return address && { ...address, type: undefined };
  },
  closesNotice: getOrvStatus,
};

export default function IdCard({ enableHeader }: Pick<CardParams, 'enableHeader'>) {
  return <CardScreen enableHeader={enableHeader} generation={generation} />;
}
