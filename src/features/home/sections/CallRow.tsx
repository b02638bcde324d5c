import CalendarClock from 'lucide-react-native/icons/calendar-clock';
import { StyleSheet, View } from 'react-native';
import { AppButton } from '@/components/buttons/AppButton';
import { useNurseCall } from '@/components/outside/useNurseCall';
import { AppText } from '@/components/text/AppText';
import { BoldText } from '@/components/text/BoldText';
import { Icon } from '@/components/text/Icon';
import type { ScheduledCall } from '@/services/member/careManagement';
import { colors } from '@/themes/colors';
import { useEditCall } from '../useEditCall';

/** The next call that a nurse makes to the member, as a row of a card. */
export function CallRow({ call }: { call: ScheduledCall }) {
  const { title, text, links } = useNurseCall({ call, page: 'DASHBOARD', onEdit: useEditCall(call) });
  return (
    <View style={styles.row}>
      <Icon of={CalendarClock} size={20} color={colors.iconPrimary} />
      <View style={styles.content}>
        <AppText variant="bodyBold">{title}</AppText>
        <BoldText>{text}</BoldText>
        <View style={styles.links}>
          {links.map(link => (
            <AppButton key={link.title} kind="smallLink" startsLeft {...link} />
          ))}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 10 },
  content: { flex: 1 },
  /** The touch area of a link is higher than its text. */
  links: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 15, marginTop: -10, marginBottom: -12 },
});
