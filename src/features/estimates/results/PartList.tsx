/*
 * Lists the parts of a price, each with its title, price and provider, and a note if it is past
 * the limit. A part without a price also gets a link that selects this estimate's tab in the care
 * team state and returns to the page for choosing providers.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { myCareTeam } from '@/care/state';
import { AppButton } from '@/components/buttons/AppButton';
import { RowCard } from '@/components/cards/Card';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import type { CareScreens } from '@/navigation/screenTables';
import { useModule } from '@/navigation/useModule';
import { PartPrice } from '../PartPrice';
import type { PricedPart } from '../parts';
import type { PricedEstimate } from '../priced';

/** Returns to the page on which the member chooses the providers of this estimate. */
function useChooseAnew({ carePathId: setId, carePathName: value, categoryName, estimate }: PricedEstimate) {
  const dispatch = useDispatch();
  const { returnTo } = useModule<CareScreens>();
  // The tab's place is looked up by the estimate's name: with tabs named A and B, the estimate B
  // gives 1. If no tab has the name, the result is -1.
  const position = useSelector((root: object) =>
    myCareTeam.read(root).tabs.findIndex(({ name }) => name === estimate),
  );
  return () => {
    // The tab is selected before the return, so the page finds the right estimate already chosen.
    // Without a matching tab the selection stays as it is, and the return still happens.
    if (position >= 0) dispatch(myCareTeam.actions.changeSelectedHeader(position));
    returnTo('AccurateCostEstimate', { carePath: { setId, value }, categoryName });
  };
}

interface PartListProps {
  estimate: PricedEstimate;
  /**
   * A `cost` of null means that the price is unknown and brings up the link. A cost of 0 is a
   * known price and doesn't.
   */
  parts: readonly PricedPart[];
}

/** The parts of a price with their providers. If a part has no known price, the member can choose somebody else. */
export function PartList({ estimate, parts }: PartListProps) {
  const texts = useTexts('setsOfServicesCompare');
  // One callback serves all rows, because it depends on the estimate and not on the part.
  const chooseAnew = useChooseAnew(estimate);
  return (
    <RowCard>
      {parts.map((part, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a treatment may have the same part twice
        <View key={place} style={styles.part}>
          <View style={styles.line}>
            <AppText variant="bodyBold" style={styles.title}>
              {part.title}
            </AppText>
            <PartPrice part={part} />
          </View>
          {part.provider ? <AppText variant="note">{part.provider}</AppText> : null}
          {part.isPastLimit ? <AppText variant="note">{texts.pastLimit}</AppText> : null}
          {part.cost === null ? (
            <AppButton
              kind="smallLink"
              startsLeft
              title={texts.choosePriced}
              label={`${texts.choosePriced}, ${part.title}`}
              onPress={chooseAnew}
              style={styles.link}
            />
          ) : null}
        </View>
      ))}
    </RowCard>
  );
}

const styles = StyleSheet.create({
  part: { paddingVertical: 12 },
  line: { flexDirection: 'row', alignItems: 'baseline', gap: 10 },
  title: { flex: 1 },
  link: { alignSelf: 'flex-start', marginBottom: -10 },
});
