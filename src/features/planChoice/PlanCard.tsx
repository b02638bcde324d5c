import ChevronRight from 'lucide-react-native/icons/chevron-right';
import ExternalLink from 'lucide-react-native/icons/external-link';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { AnimateLoader } from '@/components/feedback/AnimateLoader';
import { AppText } from '@/components/text/AppText';
import { Icon } from '@/components/text/Icon';
import { useTexts } from '@/member/texts';
import { colors } from '@/themes/colors';
import { fontPoints } from '@/themes/fontUnit';
import { isTablet } from '@/themes/metrics';
import type { PlanDescription } from './describePlan';

interface PlanCardProps extends PlanDescription {
  opensOnWeb?: boolean;
  isOpening?: boolean;
  onPress: () => void;
}

/** A plan that can be opened. */
export function PlanCard(props: PlanCardProps) {
  const { picture, kind, title, lines, status, opensOnWeb, isOpening, onPress } = props;
  const texts = useTexts('interstitial');
  const { fontScale } = useWindowDimensions();
  const { mark } = status;
  return (
    <Pressable
      role="button"
      aria-busy={isOpening}
      onPress={onPress}
      style={({ pressed }) => [styles.card, isOpening && styles.chosen, pressed && styles.pressed]}
    >
      <Icon of={picture} size={isTablet ? 100 : 65} color={colors.iconPrimary} />
      <View style={[styles.beside, { flexBasis: fontPoints(170) * fontScale }]}>
        <View style={styles.texts}>
          <AppText variant="note">{kind}</AppText>
          {title ? <AppText variant="heading">{title}</AppText> : null}
          {isOpening ? (
            <AnimateLoader showLabel label={texts.opening} style={styles.loader} />
          ) : (
            <>
              {[...lines, ...(opensOnWeb ? [texts.opensOnWeb] : [])].map(line => (
                <AppText key={line} variant="small">
                  {line}
                </AppText>
              ))}
              <View style={styles.status}>
                {mark ? <Icon of={mark.icon} size={16} color={mark.color} /> : null}
                <AppText variant={mark ? 'smallBold' : 'small'} color={mark?.color} style={styles.statusText}>
                  {status.text}
                </AppText>
              </View>
            </>
          )}
        </View>
        <Icon of={opensOnWeb ? ExternalLink : ChevronRight} size={18} color={colors.iconSecondary} />
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    gap: 15,
    padding: 15,
    borderWidth: 1,
    borderColor: colors.borderPrimary,
    backgroundColor: colors.cardBackgroundPrimary,
  },
  chosen: { borderColor: colors.hyperlinkPrimary },
  pressed: { opacity: 0.5 },
  /** With large text, this moves below the picture. */
  beside: { flexGrow: 1, flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 15 },
  texts: { flex: 1, gap: 2 },
  status: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  statusText: { flexShrink: 1 },
  loader: { flexDirection: 'row', justifyContent: 'flex-start', padding: 0, paddingVertical: 5 },
});
