import { walletPassRequest } from '@/components/outside/wallet/walletPassRequest';
import { type CardParams, CardScreen } from '../CardScreen';
import type { Generation } from '../generation';

const generation: Generation = {
  asksFor: [['idCardInit', 'idCards']],
  loadsDocument: true,
  passRequest: (_root, card) => walletPassRequest(card),
  offersMail: card => ['HEALTH', 'DENTAL'].includes(card?.contractType ?? ''),
  addressOf: (_account, { homeAddress } = {}) =>
    homeAddress && {
      addressLine1: homeAddress.addressline1,
      addressLine2: homeAddress.addressline2,
      city: homeAddress.city,
      state: homeAddress.state,
      postalCode: homeAddress.zipCode,
    },
  closesNotice: () => true,
};

export default function DigitalIdCard({ enableHeader }: Pick<CardParams, 'enableHeader'>) {
  return <CardScreen enableHeader={enableHeader} generation={generation} />;
}
