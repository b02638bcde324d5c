import { StyleSheet, View } from 'react-native';
import type { IdCardRecord } from '@/services/member/idCard';
import { CardNumbers } from './face/CardNumbers';
import { DrawnCard } from './face/DrawnCard';
import { DocumentCard } from './pictures/DocumentCard';
import { PictureCard } from './pictures/PictureCard';

type Look = 'drawn' | 'picture' | 'document';

/** A card that the plan keeps no picture of is drawn, too. */
export function lookOf({ frontImage, fileType }: IdCardRecord): Look {
  if (!frontImage) return 'drawn';
  return fileType === 'PDF' ? 'document' : 'picture';
}

interface MemberCardProps {
  card: IdCardRecord;
  look: Look;
  isTurned: boolean;
  onTurn: () => void;
  isLast?: boolean;
}

/** The card, and under a printed one its numbers: pictures neither grow with the text size nor can be read out. */
export function MemberCard({ card, look, isTurned, onTurn, isLast }: MemberCardProps) {
  if (look === 'drawn') return <DrawnCard card={card} isTurned={isTurned} isLast={isLast} />;
  return (
    <View style={styles.printed}>
      {look === 'document' ? (
        <DocumentCard card={card} />
      ) : (
        <PictureCard card={card} isTurned={isTurned} onTurn={onTurn} />
      )}
      <CardNumbers card={card} />
    </View>
  );
}

const styles = StyleSheet.create({
  printed: { gap: 10 },
});
