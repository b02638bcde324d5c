/*
 * Draws the editors' introduction and a card with the included benefits, each with an icon. Both
 * come from entries of the page's content that are looked up by name, so renaming an entry on the
 * editors' side would leave its place without words.
 */
import Check from 'lucide-react-native/icons/check';
import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/cards/Card';
import { ItemList } from '@/components/lists/ItemList';
import { useIsWide } from '@/components/page/useIsWide';
import { AppText } from '@/components/text/AppText';
import { Icon } from '@/components/text/Icon';
import { NamedIcon } from '@/components/text/NamedIcon';
import { colors } from '@/themes/colors';
import { Lead } from '../blocks/Lead';
import { entryOf, itemsOf, type TourPageProps } from '../content';

/** What is included in the plan. */
export function BenefitsServices({ content }: TourPageProps) {
  const isWide = useIsWide();
  const included = entryOf(content, 'benefits_and_service');
  const items = itemsOf(included.content);
  // Items without an icon of their own get a check mark. The text serves as the key, so no two
  // items may have the same text.
  return (
    <>
      <Lead of={entryOf(content, 'header_benefits_overview_pg_1').content} />
      <Card style={styles.card}>
        <AppText variant="heading">{included.headerTitle}</AppText>
        <ItemList inPairs={isWide}>
          {items.map(({ svgIcon, text }) => (
            <View key={text} style={styles.item}>
              {svgIcon ? (
                <NamedIcon name={svgIcon} color={colors.iconPrimary} />
              ) : (
                <Icon of={Check} color={colors.iconPrimary} />
              )}
              <AppText style={styles.text}>{text}</AppText>
            </View>
          ))}
        </ItemList>
      </Card>
    </>
  );
}

/**
 * `flex: 1` makes a long text wrap beside its icon.
 */
const styles = StyleSheet.create({
  card: { gap: 12 },
  item: { flexDirection: 'row', gap: 12 },
  text: { flex: 1 },
});
