import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/cards/Card';
import { ReachPlace } from '@/components/outside/ReachPlace';
import { AppText } from '@/components/text/AppText';
import { Icon } from '@/components/text/Icon';
import { addressLines } from '@/member/addressLines';
import { useLanguage } from '@/member/useLanguage';
import type { ChatAddress, ChatPcpRecord } from '@/services/chat/templates';
import { useChatText } from '../../conversation/chatTexts';
import { listed } from '../../conversation/listed';
import { renderAlerts } from './alerts';

/** The address in the format for an envelope: the street and suite, then the town. */
export function addressText({ addressLine1, addressLine2, zipCode, ...town }: ChatAddress) {
  const street = [addressLine1, addressLine2].flatMap(part => part?.trim() || []).join(', ');
  return addressLines({ ...town, addressLine1: street, postalCode: zipCode });
}

interface PhysicianProps extends PropsWithChildren {
  record: ChatPcpRecord;
}

/** A doctor with name, address, notices and actions. */
export function Physician({ record, children }: PhysicianProps) {
  const text = useChatText();
  const language = useLanguage();
  const { providerFullName = '', specialty, address, PhoneNo, programs } = record;
  const [place] = listed(address);
  const names = listed(programs)
    .flatMap(({ programName }) => programName || [])
    .join(', ');
  return (
    <Card style={styles.card}>
      <View>
        <AppText variant="bodyBold">{providerFullName}</AppText>
        {specialty ? <AppText variant="note">{specialty}</AppText> : null}
      </View>
      {renderAlerts(record, text, language).map(({ icon, tone, message }) => (
        <View key={message} style={[styles.alert, { backgroundColor: tone.ground }]}>
          <Icon of={icon} size={18} color={tone.stroke} />
          <AppText variant="small" style={styles.message}>
            {message}
          </AppText>
        </View>
      ))}
      {place ? <AppText>{addressText(place)}</AppText> : null}
      {names ? <AppText variant="note">{names}</AppText> : null}
      <ReachPlace name={providerFullName} telephoneNumber={PhoneNo} place={place} />
      {children}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 10, marginBottom: 10 },
  alert: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 10, paddingVertical: 6 },
  message: { flexShrink: 1 },
});
