import { type PropsWithChildren, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLogo } from '@/components/page/BrandMark';
import { ColorStrip } from '@/components/page/ColorStrip';
import { AppText } from '@/components/text/AppText';
import { Icon } from '@/components/text/Icon';
import { brand } from '@/themes/brand';
import { colors } from '@/themes/colors';
import { fonts } from '@/themes/fonts';
import { cardSurface } from '../cardSurface';
import { FaceOptions } from './FaceOptions';

interface CardFrameProps extends PropsWithChildren {
  title?: string;
  /** The height of the other side, so that turning the card doesn't move the content below. */
  minHeight?: number;
  onHeight?: (height: number) => void;
}

/** The frame of a drawn card, which looks like plastic. */
export function CardFrame({ title, minHeight, onHeight, children }: CardFrameProps) {
  const { hideColorStrip = false, enableSpanichLogo = true } = useContext(FaceOptions);
  const ownLogo = useLogo();
  const logo = enableSpanichLogo ? ownLogo : brand.mark;
  return (
    <View
      style={[styles.card, { minHeight }]}
      onLayout={({ nativeEvent }) => onHeight?.(nativeEvent.layout.height)}
    >
      <View style={styles.band}>
        <View style={styles.brand}>
          <Icon of={logo} size={22} color={colors.labelTertiary} />
          <AppText allowFontScaling={false} style={styles.name}>
            {brand.name}
          </AppText>
        </View>
        {title ? (
          <AppText variant="smallBold" color={colors.labelTertiary} style={styles.shrinks}>
            {title}
          </AppText>
        ) : null}
      </View>
      {hideColorStrip ? null : <ColorStrip thickness={3} />}
      <View style={styles.body}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    ...cardSurface,
    borderWidth: 1,
    borderColor: colors.borderPrimary,
  },
  band: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 15,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderTopLeftRadius: 13,
    borderTopRightRadius: 13,
    backgroundColor: colors.backgroundSecondary,
  },
  brand: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  /** Like a logo, the name doesn't grow with the text size, because the numbers need the space. */
  name: { fontFamily: fonts.type.title, fontSize: 16, lineHeight: 22, color: colors.labelTertiary },
  shrinks: { flexShrink: 1 },
  body: { flexGrow: 1, padding: 16, gap: 12 },
});
