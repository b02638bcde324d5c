import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { AppButton } from '@/components/buttons/AppButton';
import { Card } from '@/components/cards/Card';
import { handleMaps, type Place } from '@/components/outside/handleMaps';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import type { ReviewSummary } from '@/services/member/reviews';
import { fill } from '@/texts/fill';
import { colors } from '@/themes/colors';
import { fontPoints } from '@/themes/fontUnit';
import type { ProviderFacts } from '../selectors';
import { ownDoctorText } from './marks';
import { NetworkChange } from './NetworkChange';
import { PatientStatus } from './PatientStatus';
import { ProviderMarks } from './ProviderMarks';
import { ReviewLine } from './ReviewLine';
import { SSProviderImageCard } from './SSProviderImageCard';

/** The room that the longest of its words needs at the usual text size. */
const NAME = 120;

interface CareProfileProps {
  /** One of a search, or of the care team. */
  provider: ProviderFacts & { distance?: number | null };
  /** Its place in the whole list, which is also on its marker. */
  number?: number;
  /** Left out where a list has no ratings. */
  review?: ReviewSummary | null;
  /** Its marker was pressed. */
  isChosen?: boolean;
  /** Says how the provider is seen, also when that is in the office as usual. */
  tellsVisits?: boolean;
  /** Opens the provider's page. */
  onPress?: () => void;
  onReviews?: () => void;
  /** Shows the way there, where a list counts that. */
  onWay?: (place: Place) => void;
  /** At the right edge: what it costs. */
  aside?: ReactNode;
  /** What can be done at once: `ReachPlace`, with more in it. */
  children?: ReactNode;
}

/** The card of a provider in every list: who, how near, how good, and whether there is room for a new patient. */
export function CareProfile(props: CareProfileProps) {
  const { provider, number, review, isChosen, onPress, onReviews, onWay = handleMaps } = props;
  const { aside, children, tellsVisits } = props;
  const texts = useTexts('providerSearch');
  const { fontScale } = useWindowDimensions();
  const { displayName = '', primarySpecialty, distance } = provider;
  const ownDoctor = ownDoctorText(provider, texts);
  const title = number === undefined ? displayName : `${number}. ${displayName}`;
  const miles = distance ? fill(texts.miles, { miles: distance.toFixed(1) }) : '';
  const street = [provider.addressLine1, provider.city].filter(Boolean).join(', ');
  return (
    <Card style={[styles.card, isChosen && styles.chosen]}>
      <View style={styles.top}>
        <SSProviderImageCard provider={provider} />
        <View style={[styles.who, { flexBasis: fontPoints(NAME) * fontScale }]}>
          {onPress ? (
            <View role="heading" aria-level={2} style={styles.name}>
              <AppButton kind="smallLink" startsLeft title={title} onPress={onPress} />
            </View>
          ) : (
            <AppText variant="bodyBold" role="heading" aria-level={2}>
              {title}
            </AppText>
          )}
          <AppText variant="note">{[primarySpecialty, miles].filter(Boolean).join(' · ')}</AppText>
          {provider.addressLine1 ? (
            <AppText
              variant="small"
              aria-label={`${texts.getDirections}, ${street}`}
              onPress={() => onWay(provider)}
            >
              {street}
            </AppText>
          ) : null}
        </View>
        {aside}
      </View>
      {review === undefined ? null : <ReviewLine review={review} onPress={onReviews} />}
      <PatientStatus status={provider.acceptingNewPatients} />
      {ownDoctor ? <AppText variant="smallBold">{ownDoctor}</AppText> : null}
      <NetworkChange provider={provider} />
      <ProviderMarks provider={provider} tellsVisits={tellsVisits} />
      {children ? <View style={styles.actions}>{children}</View> : null}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 4 },
  chosen: { borderColor: colors.core3Standard, outlineWidth: 1, outlineColor: colors.core3Standard },
  // Where names are large, the price stands under them.
  top: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  who: { flexGrow: 1, flexShrink: 1, gap: 2 },
  /** The title stands at the top; what can be touched reaches beyond it. */
  name: { alignSelf: 'flex-start', marginVertical: -10 },
  actions: { borderTopWidth: 1, borderTopColor: colors.neutral300, marginTop: 8 },
});
