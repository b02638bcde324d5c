import { useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { AppButton } from '@/components/buttons/AppButton';
import { Turning } from '@/features/idCard/parts';
import { useChatText } from '../../conversation/chatTexts';

/** The text on the card, for screen readers. */
function spoken(wcag: unknown, otherwise: string) {
  const parts = typeof wcag === 'object' && wcag ? Object.values(wcag) : [wcag];
  return parts.filter(Boolean).join(', ') || otherwise;
}

interface CardPictureProps {
  front: string;
  back?: string;
  wcag?: unknown;
}

/** A picture of the card that can be turned over. */
export function CardPicture({ front, back, wcag }: CardPictureProps) {
  const text = useChatText();
  const [isTurned, setTurned] = useState(false);
  return (
    <>
      <Turning isTurned={isTurned}>
        <Image
          source={{ uri: isTurned ? back : front }}
          resizeMode="contain"
          accessible
          role="img"
          aria-label={spoken(wcag, text('idCardImage'))}
          style={styles.picture}
        />
      </Turning>
      {back && back !== front ? (
        <AppButton
          kind="smallLink"
          title={text(isTurned ? 'flipToFront' : 'flipToBack')}
          onPress={() => setTurned(!isTurned)}
        />
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({ picture: { width: '100%', aspectRatio: 1.586 } });
