import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { AppButton } from '@/components/buttons/AppButton';
import { Card } from '@/components/cards/Card';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import type { ReviewSummary } from '@/services/member/reviews';
import { fill } from '@/texts/fill';
import { colors } from '@/themes/colors';
import { fontPoints } from '@/themes/fontUnit';
import { nameOf, type ProviderFacts } from '../selectors';
import { type CardAction, CardActions } from './CardActions';
import { isOwnDoctor, ownDoctorText, visitsOf } from './marks';
import { NetworkChange } from './NetworkChange';
import { OpenNow } from './OpenNow';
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
  /** The heading above already says whose doctor it is. */
  isHeaded?: boolean;
  /** Leads to another doctor, where the member's own leaves the network. */
  onReplace?: () => void;
  /** Says how the provider is seen, also when that is in the office as usual. */
  tellsVisits?: boolean;
  /** Opens the provider's page. */
  onPress?: () => void;
  onReviews?: () => void;
  /** At the right edge: what it costs, or whatever else the list compares. */
  aside?: ReactNode;
  /** What can be done at once. */
  actions?: readonly CardAction[];
  /** Stands above the actions. */
  children?: ReactNode;
}

/** The card of a provider in every list: who, how near, how good, and whether there is room for a new patient. */
export function CareProfile(props: CareProfileProps) {
  const { provider, number, review, isChosen, onPress, onReviews, aside, actions, children } = props;
  const texts = useTexts('providerSearch');
  const { fontScale } = useWindowDimensions();
  const { primarySpecialty, subSpecializationDescription, addressLine1, city, distance } = provider;
  // Whoever looks for a heart doctor may find one who is that, too.
  const specialties = [primarySpecialty, subSpecializationDescription].filter(Boolean).join(' · ');
  const displayName = nameOf(provider);
  const ownDoctor = props.isHeaded && provider.isCurrentPCP ? undefined : ownDoctorText(provider, texts);
  const title = number === undefined ? displayName : `${number}. ${displayName}`;
  /** Nobody goes to the office of who sees patients by video alone. */
  const isElsewhere = visitsOf(provider) === 'video';
  const where = distance ? fill(texts.miles, { miles: distance.toFixed(1) }) : city;
  return (
    <Card style={[styles.card, isChosen && styles.chosen]}>
      <NetworkChange provider={provider} onReplace={props.onReplace} />
      <View style={styles.content}>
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
            {specialties ? <AppText variant="note">{specialties}</AppText> : null}
            {/* How far it is, people compare: it always begins a line. */}
            {[addressLine1, where].map(line =>
              line && !isElsewhere ? (
                <AppText key={line} variant="note">
                  {line}
                </AppText>
              ) : null,
            )}
          </View>
          {aside}
        </View>
        <View style={styles.line}>
          {review === undefined ? null : <ReviewLine review={review} onPress={onReviews} />}
          {isOwnDoctor(provider) ? null : <PatientStatus status={provider.acceptingNewPatients} />}
          <OpenNow provider={provider} />
        </View>
        {ownDoctor ? <AppText variant="smallBold">{ownDoctor}</AppText> : null}
        <ProviderMarks provider={provider} tellsVisits={props.tellsVisits} />
        {children}
      </View>
      {actions?.length ? <CardActions name={displayName} actions={actions} /> : null}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { padding: 0 },
  chosen: { borderColor: colors.core3Standard, outlineWidth: 1, outlineColor: colors.core3Standard },
  content: { gap: 2, padding: 15, paddingBottom: 8 },
  // Where names are large, the price stands under them.
  top: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12 },
  who: { flexGrow: 1, flexShrink: 1 },
  /** The title stands at the top; what can be touched reaches beyond it. */
  name: { alignSelf: 'flex-start', marginVertical: -12 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
});
