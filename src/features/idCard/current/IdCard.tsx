import { getLanguageContent } from '@/member/texts';
import { type CardParams, CardScreen } from '../CardScreen';
import type { Generation } from '../generation';
import { virtualPassRequest } from '../requests';
import { idCard } from '../state';

const generation: Generation = {
  isDrawn: true,
  asksFor: [['idCards', 'virtualCard', 'idCardInit', 'addressResponse', 'pcp']],
  passRequest: (root, card) =>
    virtualPassRequest(card, idCard.read(root).virtualCard, getLanguageContent(root).idCard),
  addressOf: ([first]) => first && { type: '', ...first },
};

export default function IdCard(params: CardParams) {
  return <CardScreen {...params} generation={generation} />;
}
