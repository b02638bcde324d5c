import Mail from 'lucide-react-native/icons/mail';
import { useSelector } from 'react-redux';
import { LinkRow } from '@/components/buttons/LinkRow';
import { RowCard } from '@/components/cards/Card';
import { mayOnlyLook } from '@/member/plan/memberInfo';
import { useTexts } from '@/member/texts';
import { sendEvent } from '@/services/analytics';
import { useGoPaperless } from './useGoPaperless';

/** Offers paperless statements to members who still get them on paper. */
export function PaperlessOffer() {
  const texts = useTexts('healthStatements');
  const { isPaperless, choose } = useGoPaperless();
  const isLooking = useSelector(mayOnlyLook);
  if (isPaperless || isLooking) return null;
  return (
    <RowCard>
      <LinkRow
        icon={Mail}
        title={texts.goPaperless}
        note={texts.goPaperlessText}
        onPress={() => {
          sendEvent('healthStatements scenario', 'clicked to', 'choose go paperless option');
          choose();
        }}
      />
    </RowCard>
  );
}
