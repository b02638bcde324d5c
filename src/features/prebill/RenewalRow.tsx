import CalendarClock from 'lucide-react-native/icons/calendar-clock';
import { useSelector } from 'react-redux';
import { LinkRow } from '@/components/buttons/LinkRow';
import { AppText } from '@/components/text/AppText';
import { Icon } from '@/components/text/Icon';
import { mayOnlyLook } from '@/member/plan/memberInfo';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';
import { colors } from '@/themes/colors';

/** A row that opens next year's plan, for members who haven't confirmed it yet. */
export function RenewalRow() {
  const { offerHeader, renewsByItself, nothingToDo } = useTexts('prebill');
  const onlyLooks = useSelector(mayOnlyLook);
  return (
    <LinkRow
      icon={<Icon of={CalendarClock} size={20} color={colors.cautionText} />}
      title={
        <AppText variant="bodyBold" color={colors.cautionText}>
          {offerHeader}
        </AppText>
      }
      note={onlyLooks ? nothingToDo : renewsByItself}
      onPress={() => NavigationService.navigate('prebill')}
    />
  );
}
