import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PdfFrame } from '@/components/files/PdfFrame';
import { useTexts } from '@/member/texts';
import { showsPdf } from '@/native/files/showsPdf';
import type { IdCardRecord } from '@/services/member/idCard';
import { fill } from '@/texts/fill';
import { cardSurface } from '../cardSurface';
import { DrawnCard } from '../face/DrawnCard';
import { nameOf } from '../selectors';
import { CARD_SHAPE } from './shape';

/** A card that the plan stores as a document. If it can't be displayed, it is drawn from its data. */
export function DocumentCard({ card }: { card: IdCardRecord }) {
  const { pictureOfFront } = useTexts('idCard');
  const [isBroken, setBroken] = useState(!showsPdf());
  if (isBroken) return <DrawnCard card={card} isTurned={false} />;
  return (
    <View style={styles.card}>
      <PdfFrame
        isPicture
        content={{ base64: card.frontImage ?? '' }}
        title={fill(pictureOfFront, { name: nameOf(card) })}
        onPage={() => {}}
        onFail={() => setBroken(true)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...cardSurface, aspectRatio: CARD_SHAPE, overflow: 'hidden' },
});
