import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { AppButton } from '@/components/buttons/AppButton';
import { Overlay } from '@/components/feedback/Overlay';
import { useTexts } from '@/member/texts';
import { colors } from '@/themes/colors';
import { CARD_SHAPE } from './shape';

const MARGIN = 20;
const BELOW = 120;

interface LargePictureProps {
  uri: string;
  label: string;
  onClose: () => void;
}

/** Shows the card on the whole screen, along its longer side. */
export function LargePicture({ uri, label, onClose }: LargePictureProps) {
  const { width, height } = useWindowDimensions();
  const { close } = useTexts('general');
  const isUpright = height > width;
  const room = isUpright
    ? { along: height - BELOW, across: width - 2 * MARGIN }
    : { along: width - 2 * MARGIN, across: height - BELOW };
  const along = Math.min(room.along, room.across * CARD_SHAPE);
  const across = along / CARD_SHAPE;
  return (
    <Overlay label={label} onDismiss={onClose} style={styles.ground}>
      <View style={isUpright ? { width: across, height: along } : { width: along, height: across }}>
        <Image
          source={{ uri }}
          accessible
          role="img"
          aria-label={label}
          resizeMode="contain"
          style={[
            { width: along, height: across },
            isUpright && { transform: [{ rotate: '90deg' }], ...turnedAt(along, across) },
          ]}
        />
      </View>
      <AppButton kind="onBand" title={close} onPress={onClose} style={styles.close} />
    </Overlay>
  );
}

/** A rotated picture still has the layout of the unrotated one, so this centres it. */
const turnedAt = (along: number, across: number) => ({
  left: (across - along) / 2,
  top: (along - across) / 2,
});

const styles = StyleSheet.create({
  ground: { backgroundColor: colors.core3Dark },
  close: { minWidth: 160, marginTop: 15 },
});
