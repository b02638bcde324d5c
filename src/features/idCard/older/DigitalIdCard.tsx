import { walletPassRequest } from '@/components/outside/wallet/walletPassRequest';
import { CardScreen } from '../CardScreen';
import type { Generation } from '../generation';

const generation: Generation = {
  asksFor: ['idCards', 'idCardInit'],
  loadsDocument: true,
  passRequest: (_root, card) => walletPassRequest(card),
  offersMail: ({ contractType = '' }, isUpright) => isUpright && ['HEALTH', 'DENTAL'].includes(contractType),
  addressOf: ({ homeAddress }) =>
    homeAddress && {
      addressLine1: homeAddress.addressline1,
      addressLine2: homeAddress.addressline2,
      city: homeAddress.city,
      state: homeAddress.state,
      postalCode: homeAddress.zipCode,
    },
  closesNotice: () => true,
};

export default function DigitalIdCard() {
  return <CardScreen generation={generation} />;
}
