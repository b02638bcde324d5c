import { StyleSheet, View } from 'react-native';
import { LinkRow } from '@/components/buttons/LinkRow';
import type { Press } from '@/components/buttons/usePress';
import { Card } from '@/components/cards/Card';
import { AppText } from '@/components/text/AppText';
import { Icon } from '@/components/text/Icon';
import { colors } from '@/themes/colors';
import type { Drawing } from '@/themes/drawings';

interface HelpCardProps {
  icon: Drawing;
  description: string;
  link: string;
  onPress: Press;
}

/** One way to get help: what it's useful for, and a link to it. */
export function HelpCard({ icon, description, link, onPress }: HelpCardProps) {
  return (
    <Card style={styles.card}>
      <View style={styles.words}>
        <Icon of={icon} size={28} color={colors.iconPrimary} />
        <AppText style={styles.description}>{description}</AppText>
      </View>
      <LinkRow title={link} onPress={onPress} />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { paddingBottom: 0 },
  words: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingBottom: 12,
    borderBottomWidth: 1,
    borderBottomColor: colors.listSeparatorPrimary,
  },
  description: { flex: 1 },
});
