/*
 * Turns a vendor key into a card. The entry in VENDORS supplies the name from which textOf builds
 * the keys of the title, the description and the link's label, and the caller decides what a press
 * does.
 */
import Video from 'lucide-react-native/icons/video';
import { ActionCard } from '@/components/cards/ActionCard';
import { useTexts } from '@/member/texts';
import { textOf, VENDORS, type VendorKey } from './vendors';

interface VendorCardProps {
  vendor: VendorKey;
  onPress: () => void;
}

/** A partner for video visits, with a description and a link. */
export function VendorCard({ vendor, onPress }: VendorCardProps) {
  const texts = useTexts('virtualHealth');
  const known = VENDORS[vendor];
  return (
    <ActionCard
      icon={Video}
      title={textOf(texts, known, 'Title')}
      text={textOf(texts, known, 'Text')}
      links={[{ title: textOf(texts, known, 'CTA'), onPress }]}
    />
  );
}
