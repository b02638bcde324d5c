import { useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { PdfFrame } from '@/components/PdfFrame';
import type { IdCardRecord } from '@/services/member/idCard';
import { useTexts } from '@/session/texts';
import { DrawnCard } from '../face/DrawnCard';
import { nameOf } from '../selectors';
import { CARD_SHAPE } from './shape';

/** A card that the plan keeps as a document. One that can't be shown is drawn from its data. */
export function DocumentCard({ card }: { card: IdCardRecord }) {
  const { pictureOfFront } = useTexts('idCard');
  const [isBroken, setBroken] = useState(false);
  if (isBroken) return <DrawnCard card={card} isTurned={false} />;
  return (
    <View style={styles.card}>
      <View style={styles.document}>
        <PdfFrame
          isPicture
          content={{ base64: card.frontImage ?? '' }}
          title={pictureOfFront.replace('[name]', nameOf(card))}
          onPage={() => {}}
          onFail={() => setBroken(true)}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { width: '100%', aspectRatio: CARD_SHAPE, overflow: 'hidden', borderRadius: 14 },
  // Browsers show a document on a dark ground. Its edge stays outside.
  document: { flex: 1, ...Platform.select({ web: { margin: -7, marginTop: -4 } }) },
});
