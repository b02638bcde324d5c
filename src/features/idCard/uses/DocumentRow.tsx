import Share2 from 'lucide-react-native/icons/share-2';
import { useSelector } from 'react-redux';
import { LinkRow } from '@/components/buttons/LinkRow';
import { getCurrentSelectedContract } from '@/member/plan/contracts';
import { coversOnly } from '@/member/plan/planRules';
import { useTexts } from '@/member/texts';
import { useTrackPress } from '@/member/useTrackPress';
import { useModule } from '@/navigation/useModule';
import type { IdCardRecord } from '@/services/member/idCard';
import type { layouts } from '../screens';

const VIEWED = { capability: 'ID_CARD', subCapability: 'ID_CARD', subSubCapability: 'VIEW_CARD' };

/** Opens the cards as a document. */
export function DocumentRow({ card }: { card?: IdCardRecord }) {
  const texts = useTexts('idCard');
  const trackPress = useTrackPress();
  const { navigate } = useModule<typeof layouts.virtualcard>();
  const open = () => {
    trackPress(VIEWED);
    navigate('document');
  };
  const plan = useSelector(getCurrentSelectedContract);
  const isDental = card ? card.contractType === 'DENTAL' : coversOnly(plan, 'Dental');
  return (
    <LinkRow
      icon={Share2}
      title={texts.downloadId}
      note={isDental ? texts.printIdBody : texts.nonDentalPrintBody}
      onPress={open}
    />
  );
}
