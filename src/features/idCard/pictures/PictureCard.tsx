import { useState } from 'react';
import { Image, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { AppButton } from '@/components/buttons/AppButton';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { pictureAddress } from '@/native/files/pictureAddress';
import { sendEvent } from '@/services/analytics';
import type { IdCardRecord } from '@/services/member/idCard';
import { fill } from '@/texts/fill';
import { isTablet } from '@/themes/metrics';
import { cardSurface } from '../cardSurface';
import { nameOf } from '../selectors';
import { Turning } from '../Turning';
import { LargePicture } from './LargePicture';
import { CARD_SHAPE } from './shape';
import { useTaps } from './useTaps';

interface PictureCardProps {
  card: IdCardRecord;
  isTurned: boolean;
  onTurn: () => void;
}

/** The card as it was printed. A tap turns it over, and on a phone held upright, a double tap enlarges it. */
export function PictureCard({ card, isTurned, onTurn }: PictureCardProps) {
  const texts = useTexts('idCard');
  const { width, height } = useWindowDimensions();
  const [isLarge, setLarge] = useState(false);
  const canGrow = !isTablet && height > width;
  const tap = useTaps({
    once: () => card.back && onTurn(),
    twice: () => setLarge(canGrow),
  });

  const uri = pictureAddress((isTurned ? card.back : card.frontImage) ?? '');
  const label = fill(isTurned ? texts.pictureOfBack : texts.pictureOfFront, { name: nameOf(card) });
  return (
    <View>
      <Turning isTurned={isTurned}>
        <Pressable
          role="button"
          aria-label={label}
          onPress={() => {
            sendEvent('id card scenario', 'id card flipped', 'id card flipped to show more data');
            tap();
          }}
          style={styles.card}
        >
          <Image source={{ uri }} resizeMode="contain" style={styles.picture} />
        </Pressable>
      </Turning>
      <View style={styles.below}>
        <AppText variant="note" style={styles.hint}>
          {[card.back && texts.howToTurn, canGrow && texts.howToEnlarge].filter(Boolean).join(' ')}
        </AppText>
        {canGrow ? <AppButton kind="smallLink" title={texts.enlarge} onPress={() => setLarge(true)} /> : null}
      </View>
      {isLarge ? <LargePicture uri={uri} label={label} onClose={() => setLarge(false)} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...cardSurface, overflow: 'hidden' },
  picture: { width: '100%', aspectRatio: CARD_SHAPE },
  below: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 15, marginTop: 10 },
  hint: { flexGrow: 1, flexShrink: 1, flexBasis: 200 },
});
