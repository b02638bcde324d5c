import { getLanguageContent } from '@/member/texts';
import { CardScreen } from '../CardScreen';
import type { Generation } from '../generation';
import { virtualPassRequest } from '../requests';
import { idCard } from '../state';

const generation: Generation = {
  isDrawn: true,
  asksFor: ['idCards', 'virtualCard', 'idCardInit', 'pcp'],
  passRequest: (root, card) =>
    virtualPassRequest(card, idCard.read(root).virtualCard, getLanguageContent(root).idCard),
  addressOf: (_card, [first]) => first && { type: '', ...first },
};

export default function IdCard() {
  return <CardScreen generation={generation} />;
}
