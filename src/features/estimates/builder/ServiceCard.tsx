import Check from 'lucide-react-native/icons/check';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AppButton } from '@/components/buttons/AppButton';
import { Card } from '@/components/cards/Card';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { AppText } from '@/components/text/AppText';
import { Icon } from '@/components/text/Icon';
import { useTexts } from '@/member/texts';
import type { CarePathService } from '@/services/member/estimateRecords';
import { fill } from '@/texts/fill';
import { colors } from '@/themes/colors';
import { PartPrice } from '../PartPrice';
import type { PricedPart } from '../parts';

interface ServiceCardProps {
  service: CarePathService;
  position: number;
  /** Omitted while the price is unknown. */
  part?: PricedPart;
  /** The provider who was chosen until another part was changed. */
  lost?: string;
  /** Opens the choice of a provider. */
  onChoose: () => void;
  style?: StyleProp<ViewStyle>;
}

/** One part of the treatment with its provider. */
export function ServiceCard({ service, position, part, lost, onChoose, style }: ServiceCardProps) {
  const { addProvider, changeProvider, chooseAgain, pastLimit } = useTexts('setsOfServicesCompare');
  const { displayTag = '' } = service.carePathServiceHeader ?? {};
  const provider = service.providerDetails;
  const place = provider && [provider.addressLine1, provider.city].filter(Boolean).join(', ');
  return (
    <Card style={[styles.card, style]}>
      <View style={styles.head}>
        <AppText variant="bodyBold" style={styles.title}>{`${position + 1}. ${displayTag}`}</AppText>
        {part ? <PartPrice part={part} /> : null}
      </View>
      {provider ? (
        <View style={styles.chosen}>
          <Icon of={Check} size={20} color={colors.systemPositiveDark} />
          <View style={styles.who}>
            <AppText>{provider.displayName}</AppText>
            {place ? <AppText variant="note">{place}</AppText> : null}
            {part?.isPastLimit ? <AppText variant="note">{pastLimit}</AppText> : null}
          </View>
          <AppButton
            kind="smallLink"
            title={changeProvider}
            label={`${changeProvider}, ${displayTag}`}
            onPress={onChoose}
          />
        </View>
      ) : (
        <>
          {lost ? <MessageBanner level="warning">{fill(chooseAgain, { place: lost })}</MessageBanner> : null}
          <AppButton
            kind="outlined"
            title={addProvider}
            label={`${addProvider}, ${displayTag}`}
            onPress={onChoose}
          />
        </>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 10 },
  head: { flexDirection: 'row', alignItems: 'baseline', gap: 10 },
  title: { flex: 1 },
  chosen: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  who: { flex: 1 },
});
