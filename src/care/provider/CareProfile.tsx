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

/** The width of the longest word in names at the default text size. */
const NAME = 120;

interface CareProfileProps {
  /** From a search or the care team. */
  provider: ProviderFacts & { distance?: number | null };
  /** The position in the whole list, which the marker on the map shows too. */
  number?: number;
  /** Omitted in lists without ratings. */
  review?: ReviewSummary | null;
  /** The provider's marker was pressed. */
  isChosen?: boolean;
  /** The heading above already says that this is the member's own doctor. */
  isHeaded?: boolean;
  /** Opens the choice of another doctor, for when the member's own leaves the network. */
  onReplace?: () => void;
  /** Also says how visits take place if that is only in the office, as usual. */
  tellsVisits?: boolean;
  /** Opens the provider's page. */
  onPress?: () => void;
  onReviews?: () => void;
  /** At the right edge: the cost, or whatever else the list compares. */
  aside?: ReactNode;
  /** Buttons at the bottom of the card. */
  actions?: readonly CardAction[];
  /** Shown above the actions. */
  children?: ReactNode;
}

/** The card of a provider in every list: name, distance, ratings, and whether they accept new patients. */
export function CareProfile(props: CareProfileProps) {
  const { provider, number, review, isChosen, onPress, onReviews, aside, actions, children } = props;
  const texts = useTexts('providerSearch');
  const { fontScale } = useWindowDimensions();
  const { primarySpecialty, subSpecializationDescription, addressLine1, city, distance } = provider;
  // Shows both specialties, because the member may have searched for the second one.
  const specialties = [primarySpecialty, subSpecializationDescription].filter(Boolean).join(' · ');
  const displayName = nameOf(provider);
  const ownDoctor = props.isHeaded && provider.isCurrentPCP ? undefined : ownDoctorText(provider, texts);
  const title = number === undefined ? displayName : `${number}. ${displayName}`;
  /** For providers who only see patients by video, the office doesn't matter. */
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
            {/* The distance always starts a line, so that members can compare it. */}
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
  // With large text, the price moves below the name.
  top: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12 },
  /** Leaves no spare room to a price beside it. */
  who: { flexGrow: 100, flexShrink: 1 },
  /** The title is at the top, and its touch area extends beyond it. */
  name: { alignSelf: 'flex-start', marginVertical: -12 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
});
