import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { NamedIcon } from '@/components/text/NamedIcon';
import { useTexts } from '@/member/texts';
import { colors } from '@/themes/colors';

const good = { ground: colors.labelFourth, ink: colors.labelTertiary };

const badges = {
  autopayOnBadge: { icon: 'paymentsAutopayDollar', ...good },
  autopayOffBadge: {
    icon: 'paymentsAutopayDollar',
    ground: colors.backgroundErrorBanner,
    ink: colors.labelPrimary,
  },
  preferredMethod: { icon: 'CheckSquare', ...good },
} as const;

/** What holds for a plan or a card, in one word or two. */
export function Badge({ of }: { of: keyof typeof badges }) {
  const texts = useTexts('payments');
  const { icon, ground, ink } = badges[of];
  return (
    <View style={[styles.badge, { backgroundColor: ground }]}>
      <NamedIcon name={icon} size={16} color={ink} />
      <AppText variant="smallBold" color={ink}>
        {texts[of]}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 6,
    paddingHorizontal: 8,
    paddingVertical: 2,
  },
});
