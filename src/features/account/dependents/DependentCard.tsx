/*
 * Draws one dependent as a card, with initials, name, relationship and date of birth on top and
 * one of three endings below the line. Being under 18 is checked first, so a minor gets the
 * explanation even if registered. Then comes registration, and whoever is left gets the
 * invitation, which does its own sending.
 */
import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/cards/Card';
import { AppText } from '@/components/text/AppText';
import { Initials } from '@/components/text/Initials';
import { RecordingMark } from '@/components/text/RecordingMark';
import { StateMark } from '@/components/text/StateMark';
import { capital } from '@/format/capital';
import { formatDate } from '@/format/formatDate';
import { fullName } from '@/format/people';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { useModule } from '@/navigation/useModule';
import type { Dependent } from '@/services/member/account';
import { textByKey } from '@/texts/textByKey';
import { colors } from '@/themes/colors';
import { Invitation } from './Invitation';

interface DependentCardProps {
  person: Dependent;
  /**
   * Only matters for adults without an account, since the other two endings offer nothing to send.
   */
  mayInvite: boolean;
}

/** A person on the plan, with their relationship to the member and their invitation to an account. */
export function DependentCard({ person, mayInvite }: DependentCardProps) {
  const texts = useTexts('myAccount');
  const { layout } = useModule();
  const language = useLanguage();
  // The empty default keeps toLowerCase from failing for a person without a relationship.
  const { relationship = '', dob, emailAddress } = person;
  // Serves as the key of the translated word. If the texts have none for it, the word itself is
  // shown with a capital.
  const kind = relationship.toLowerCase();
  /** The `digital` generation only knows about an invitation from its address. */
  const isSilent = layout === 'digital' && emailAddress === undefined;
  // Stays empty without a date of birth and is then filtered out below, so no separator is left
  // hanging. The fallback to '' keeps the word "undefined" off the card if the date can't be
  // formatted.
  const born = dob && `${texts.dob} ${formatDate(dob, 'long', { language }) ?? ''}`;
  return (
    <Card style={styles.card}>
      <View style={styles.picture}>
        <Initials of={person} />
      </View>
      <RecordingMark as="masked">
        <AppText variant="bodyBold" centered>
          {fullName(person)}
        </AppText>
        <AppText variant="note" centered>
          {[textByKey(texts, kind) || capital(kind), born].filter(Boolean).join(' · ')}
        </AppText>
      </RecordingMark>
      <View style={styles.line} />
      {person.isUnder18 ? (
        <>
          <AppText variant="bodyBold">{texts.under18}</AppText>
          <AppText variant="note">{texts.under18Info}</AppText>
        </>
      ) : person.isRegistered ? (
        <View style={styles.accepted}>
          <AppText style={styles.address}>{emailAddress}</AppText>
          {isSilent ? null : <StateMark is="good">{texts.inviteAccepted}</StateMark>}
        </View>
      ) : (
        <Invitation person={person} mayInvite={mayInvite} />
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 10, marginTop: 25, marginBottom: 15 },
  /** The picture overlaps the top of the card by half. */
  picture: { alignItems: 'center', marginTop: -40 },
  line: { height: 1, backgroundColor: colors.listSeparatorPrimary },
  accepted: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6 },
  address: { flexGrow: 1 },
});
