/*
 * Draws one allowance card from edited content: a picture, a title, a description, a list of
 * points and perhaps a button. Picture and icon names are turned into the app's own drawings
 * through two tables, and names that aren't in them still leave a usable card. The button's link
 * is resolved by `useGoToPage`.
 */
import Apple from 'lucide-react-native/icons/apple';
import Clock from 'lucide-react-native/icons/clock';
import Heart from 'lucide-react-native/icons/heart';
import Search from 'lucide-react-native/icons/search';
import ShoppingBasket from 'lucide-react-native/icons/shopping-basket';
import Store from 'lucide-react-native/icons/store';
import WalletCards from 'lucide-react-native/icons/wallet-cards';
import { StyleSheet, View } from 'react-native';
import { ActionCard } from '@/components/cards/ActionCard';
import { AppText } from '@/components/text/AppText';
import { Icon } from '@/components/text/Icon';
import { useGoToPage } from '@/links/useGoToPage';
import type { OtcCard } from '@/services/member/dashboard';
import { colors } from '@/themes/colors';
import type { Drawing } from '@/themes/drawings';

/** The drawing for each picture that the editors may choose, by part of its name. */
const PICTURES: readonly (readonly [name: string, drawing: Drawing])[] = [
  ['hand-holding-vaska-dollars-card', WalletCards],
  ['woman-shopping-online-otc-benefits', ShoppingBasket],
  ['man-at-pharmacy-talking-to-pharmacist-otc-benefits', Store],
];

/**
 * The names come from content, so the type admits undefined and makes the reader of this table
 * handle an unknown one.
 */
const POINTS: Readonly<Record<string, Drawing | undefined>> = {
  'icon-search': Search,
  'icon-heart': Heart,
  'icon-apple': Apple,
  'icon-clock': Clock,
};

/** One way to use the allowance. */
export function OTCBenefitCard({ title, description, image = '', points = [], button }: OtcCard) {
  const goToPage = useGoToPage();
  // Only the image name is put into lower case, so the names in `PICTURES` must be lower case
  // already. 'Woman-Shopping-Online-OTC-Benefits.png' finds the basket; an unknown or missing
  // image falls back to it, too.
  const [, picture = ShoppingBasket] = PICTURES.find(([name]) => image.toLowerCase().includes(name)) ?? [];
  const open = ({ link, type }: NonNullable<OtcCard['button']>) => goToPage({ on: 'link', key: link, type });
  return (
    <ActionCard
      icon={picture}
      title={title}
      text={description}
      links={button ? [{ title: button.label, onPress: () => open(button) }] : []}
    >
      {points.map(({ icon, text }) => {
        // A point with an unknown icon keeps its text and just lacks the drawing. The text is also
        // the React key, so the points of one card need different texts.
        const drawing = POINTS[icon];
        return (
          <View key={text} style={styles.point}>
            {drawing ? <Icon of={drawing} size={20} color={colors.iconPrimary} /> : null}
            <AppText variant="small" style={styles.text}>
              {text}
            </AppText>
          </View>
        );
      })}
    </ActionCard>
  );
}

const styles = StyleSheet.create({
  point: { flexDirection: 'row', alignItems: 'center', gap: 10, marginTop: 10 },
  text: { flex: 1 },
});
