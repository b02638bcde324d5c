/*
 * Draws the top of a provider's page: network status, name, specialty, a line for the member's own
 * doctor, and whether new patients are accepted. The network words come from a hook and the rest
 * from the provider record, and lines without data are left out. Until the network status is
 * known, a note with a single space stands in its place.
 */
import CircleHelp from 'lucide-react-native/icons/circle-question-mark';
import UserCheck from 'lucide-react-native/icons/user-check';
import UserRound from 'lucide-react-native/icons/user-round';
import UserX from 'lucide-react-native/icons/user-x';
import { StyleSheet, View } from 'react-native';
import { isOwnDoctor, ownDoctorText } from '@/care/provider/marks';
import { useNetworkWords } from '@/care/provider/networkToday';
import { PatientStatus } from '@/care/provider/PatientStatus';
import { nameOf, patientStatusColors } from '@/care/selectors';
import { AppText } from '@/components/text/AppText';
import { Icon } from '@/components/text/Icon';
import { StateMark } from '@/components/text/StateMark';
import { useTexts } from '@/member/texts';
import type { ProviderDetailsRecord } from '@/services/member/providerRecords';

interface WhoProps {
  provider: ProviderDetailsRecord;
  /** It's known whether the plan pays this provider, or can't be found out. */
  isKnown: boolean;
}

/**
 * Only picks the icon: this code gives `UserX`, and other codes give `UserCheck`.
 */
const CLOSED = 'CL';

/** The provider's name, network status, and whether they accept new patients. */
export function Who({ provider, isKnown }: WhoProps) {
  const texts = useTexts('providerSearch');
  const { text, isGood } = useNetworkWords(provider);
  const { acceptingNewPatients, acceptingNewPatientsCode: patients } = provider;
  // The colour follows from the status text, not from the code that picks the icon.
  const patientColor = patientStatusColors(acceptingNewPatients, texts).text;
  const ownDoctor = ownDoctorText(provider, texts);
  // Empty parts go before joining, so a single specialty has no separator. With neither, the
  // result is an empty string, which hides the line.
  const specialty = [provider.primarySpecialty, provider.subSpecializationDescription]
    .filter(Boolean)
    .join(' | ');
  // The line about new patients needs both the text and the code, and is left out for the member's
  // own doctor.
  return (
    <View style={styles.who}>
      {isKnown ? (
        <StateMark is={isGood ? 'good' : 'waiting'} icon={isGood ? undefined : CircleHelp}>
          {text}
        </StateMark>
      ) : (
        <AppText variant="note"> </AppText>
      )}
      <AppText variant="title">{nameOf(provider)}</AppText>
      {specialty ? <AppText>{specialty}</AppText> : null}
      {ownDoctor ? (
        <View style={styles.line}>
          <Icon of={UserRound} size={18} />
          <AppText variant="smallBold">{ownDoctor}</AppText>
        </View>
      ) : null}
      {acceptingNewPatients && patients && !isOwnDoctor(provider) ? (
        <View style={styles.line}>
          <Icon of={patients === CLOSED ? UserX : UserCheck} size={16} color={patientColor} />
          <PatientStatus status={acceptingNewPatients} />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  who: { flex: 1, gap: 2 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
