import { FlashList } from '@shopify/flash-list';
import { StyleSheet, View } from 'react-native';
import { CollapsiblePanel } from '@/components/cards/CollapsiblePanel';
import { usePanels } from '@/components/cards/usePanels';
import { RecycledCell } from '@/components/lists/RecycledCell';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { sendOlderEvent } from '@/services/analytics';
import { colors } from '@/themes/colors';
import { BenefitValues } from '../BenefitValues';
import { Breakdown } from '../Breakdown';
import { priceLine, priceOf } from '../prices';
import type { Benefit } from '../records';

/** Shown while the benefit is collapsed. Expanded, it shows more. */
function Price({ benefit }: { benefit: Benefit }) {
  const price = priceOf(benefit);
  return price ? <AppText variant="note">{priceLine(price)}</AppText> : null;
}

/** The benefits of a category as collapsible panels. A double tap opens or closes all of them. */
export default function BenefitsDetail({ category }: { category: Benefit }) {
  const texts = useTexts('benefits');
  const { label, webMessage, childBenefit } = category;
  const panel = usePanels([...childBenefit.keys()], { doubleTap: 450 });
  const counted = ({ isOpen, onToggle }: ReturnType<typeof panel>) => ({
    isOpen,
    onToggle: () => {
      sendOlderEvent('Benefits scenario', 'benefit details', 'accordion opened / closed');
      onToggle();
    },
  });
  const head = (
    <View style={styles.head}>
      <AppText variant="title">{label}</AppText>
      {webMessage.map(message => (
        <AppText key={message} variant="lead">
          {message}
        </AppText>
      ))}
    </View>
  );
  return (
    <>
      <AppHeader title="benefits" />
      <Screen scrolls={false}>
        <FlashList
          CellRendererComponent={RecycledCell}
          data={childBenefit}
          keyExtractor={({ key }, place) => `${key} ${place}`}
          ListHeaderComponent={head}
          ListEmptyComponent={
            <PageState state="empty" title={texts.nothingListed} message={texts.nothingListedMessage} />
          }
          renderItem={({ item, index }) => (
            <CollapsiblePanel
              title={item.label}
              {...counted(panel(index))}
              summary={panel(index).isOpen ? null : <Price benefit={item} />}
              style={styles.panel}
            >
              {item.toolTip.map(tip => (
                <AppText key={tip} variant="small">
                  {tip}
                </AppText>
              ))}
              <BenefitValues benefit={item} />
              {item.childBenefit.map(child => (
                <Breakdown key={child.key} benefit={child} />
              ))}
            </CollapsiblePanel>
          )}
        />
      </Screen>
    </>
  );
}

const styles = StyleSheet.create({
  head: { paddingVertical: 20, gap: 5 },
  panel: {
    paddingHorizontal: 15,
    borderWidth: 1,
    marginBottom: -1,
    borderColor: colors.borderPrimary,
    backgroundColor: colors.cardBackgroundPrimary,
  },
});
