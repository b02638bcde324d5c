import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/themes/colors';
import type { Drawing } from '@/themes/drawings';
import { AppButton } from '../buttons/AppButton';
import type { Press } from '../buttons/usePress';
import { AppText } from '../text/AppText';
import { BoldText } from '../text/BoldText';
import { Icon } from '../text/Icon';
import { Card } from './Card';

interface ActionCardProps {
  icon: Drawing;
  title: string;
  /** May contain <b>bold</b> words. */
  text?: string;
  links?: readonly { title: string; onPress: Press }[];
  children?: ReactNode;
  /** Grows to the height of its neighbour in a row of cards. */
  fillsRow?: boolean;
  /** Draws it as a row within a card. */
  isRow?: boolean;
}

/** Something to know, and what to do about it. */
export function ActionCard(props: ActionCardProps) {
  const { icon, title, text, links = [], children, fillsRow, isRow } = props;
  const Frame = isRow ? View : Card;
  return (
    <Frame style={isRow ? styles.row : [styles.card, fillsRow && styles.filling]}>
      <Icon of={icon} size={isRow ? 20 : 26} color={colors.iconPrimary} />
      <View style={styles.content}>
        {title ? <AppText variant="bodyBold">{title}</AppText> : null}
        {text ? <BoldText>{text}</BoldText> : null}
        {children}
        {links.length ? (
          <View style={[styles.links, isRow && styles.linksOfRow]}>
            {links.map(link => (
              <AppButton key={link.title} kind="smallLink" startsLeft {...link} style={styles.link} />
            ))}
          </View>
        ) : null}
      </View>
    </Frame>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: 15 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 10 },
  filling: { flexGrow: 1 },
  content: { flex: 1 },
  /** A link's touch area is higher than its text. */
  links: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 20, marginBottom: -12 },
  linksOfRow: { marginTop: -10 },
  link: { maxWidth: '100%' },
});
