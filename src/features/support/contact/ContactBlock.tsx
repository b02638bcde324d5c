import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { Icon } from '@/components/text/Icon';
import { colors } from '@/themes/colors';
import type { Drawing } from '@/themes/drawings';

interface ContactBlockProps extends PropsWithChildren {
  icon: Drawing;
  title: string;
}

/** A way to contact the plan, with an icon. */
export function ContactBlock({ icon, title, children }: ContactBlockProps) {
  return (
    <View style={styles.block}>
      <Icon of={icon} color={colors.iconPrimary} />
      <View style={styles.words}>
        <AppText variant="bodyBold">{title}</AppText>
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { flexDirection: 'row', gap: 12 },
  words: { flex: 1 },
});
