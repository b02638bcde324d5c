import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { PdfFrame } from '@/components/files/PdfFrame';
import { useTexts } from '@/member/texts';
import type { IdCardRecord } from '@/services/member/idCard';
import { fill } from '@/texts/fill';
import { cardSurface } from '../cardSurface';
import { DrawnCard } from '../face/DrawnCard';
import { nameOf } from '../selectors';
import { loadPieces } from '../useCards';
import { CARD_SHAPE } from './shape';

/**
 * A card that the plan stores as a document. Its back is drawn from data, because not every viewer can open a certain
 * page. If the document can't be displayed at all, so is its front.
 */
export function DocumentCard({ card, isTurned }: { card: IdCardRecord; isTurned: boolean }) {
  const { pictureOfFront } = useTexts('idCard');
  const store = useStore<object>();
  const [isBroken, setBroken] = useState(false);
  useEffect(() => void loadPieces(store, ['virtualCard']), [store]);
  if (isBroken || isTurned) return <DrawnCard card={card} isTurned={isTurned} />;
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
