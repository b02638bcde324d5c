import Check from 'lucide-react-native/icons/check';
import Heart from 'lucide-react-native/icons/heart';
import { StyleSheet, View } from 'react-native';
import { AppButton } from '@/components/buttons/AppButton';
import { Card } from '@/components/cards/Card';
import { ReachPlace } from '@/components/outside/ReachPlace';
import { AppText } from '@/components/text/AppText';
import { formatMoney } from '@/format/money';
import { useTexts } from '@/member/texts';
import { colors } from '@/themes/colors';
import type { ProviderRecord } from '../selectors';
import { useSaveProvider } from './useSaveProvider';

interface ProviderCardProps {
  provider: ProviderRecord;
  /** Its place in the whole list, which is also on its marker. */
  number: number;
  /** Its marker was pressed. */
  isChosen?: boolean;
  /** Its cost is still being worked out. */
  isPricing: boolean;
  /** Gets what the card says of the cost. */
  onPress: (cost: string) => void;
}

/** What the member pays there, or why that is not known. */
export function useCostWords({ estimatedCostShare: cost }: ProviderRecord, isPricing: boolean) {
  const texts = useTexts('providerSearch');
  if (cost === 0) return texts.youPayNothing;
  if (cost) return texts.youPay.replace('[amount]', formatMoney(cost, { cents: 'never' }));
  return isPricing ? texts.costComing : texts.costUnknown;
}

/** A provider among others: who and where on the left, the price on the right, and what can be done at once. */
export function ProviderCard(props: ProviderCardProps) {
  const { provider, number, isChosen = false, isPricing, onPress } = props;
  const texts = useTexts('providerSearch');
  const { isSaved, maySave, toggle } = useSaveProvider(provider);
  const cost = useCostWords(provider, isPricing);
  const { displayName = '', primarySpecialty, addressLine1, city, distance, telephoneNumber } = provider;
  const miles = distance === null ? '' : texts.miles.replace('[miles]', distance.toFixed(1));
  return (
    <Card style={isChosen && styles.chosen}>
      <View style={styles.top}>
        <View style={styles.who}>
          <AppButton
            kind="smallLink"
            title={`${number}. ${displayName}`}
            onPress={() => onPress(cost)}
            style={styles.name}
          />
          {primarySpecialty ? <AppText variant="note">{primarySpecialty}</AppText> : null}
          <AppText variant="note">
            {[[addressLine1, city].filter(Boolean).join(', '), miles].filter(Boolean).join(' · ')}
          </AppText>
          {provider.acceptingNewPatients ? (
            <AppText variant="note">{provider.acceptingNewPatients}</AppText>
          ) : null}
          {provider.isCurrentPCP ? <AppText variant="smallBold">{texts.pCareDoctor}</AppText> : null}
        </View>
        <AppText variant="smallBold" style={styles.cost}>
          {cost}
        </AppText>
      </View>
      <ReachPlace name={displayName} telephoneNumber={telephoneNumber} place={provider}>
        {maySave ? (
          <AppButton
            kind="smallLink"
            icon={isSaved ? Check : Heart}
            title={isSaved ? texts.savedCareTeam : texts.saveToCareTeam}
            label={`${isSaved ? texts.savedCareTeam : texts.saveToCareTeam}, ${displayName}`}
            onPress={toggle}
          />
        ) : null}
      </ReachPlace>
    </Card>
  );
}

const styles = StyleSheet.create({
  chosen: { borderColor: colors.core3Standard, outlineWidth: 1, outlineColor: colors.core3Standard },
  top: { flexDirection: 'row', gap: 12 },
  who: { flex: 1, gap: 2 },
  name: { alignSelf: 'flex-start' },
  /** Prices keep their room while they are on their way. */
  cost: { width: 96, textAlign: 'right', paddingTop: 10 },
});
