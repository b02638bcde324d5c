import { View } from 'react-native';
import { AppButton } from '@/components/buttons/AppButton';
import { handleMaps } from '@/components/outside/handleMaps';
import { PhoneText } from '@/components/outside/PhoneText';
import { AppText } from '@/components/text/AppText';
import { Label } from '@/components/text/Label';
import { formatTime } from '@/format/formatTime';
import { useLanguage } from '@/member/useLanguage';
import type { ChatOffice, DirectAnswers } from '@/services/chat/templates';
import { useChatText } from '../../../conversation/chatTexts';
import { listed } from '../../../conversation/listed';
import { addressText } from '../Physician';

function Office({ office }: { office: ChatOffice }) {
  const text = useChatText();
  const language = useLanguage();
  const { facilityName, PhoneNo, officeHours } = office;
  const showWay = () => handleMaps(office);
  return (
    <View style={{ gap: 8 }}>
      <Label
        title={text('label_location')}
        value={
          <AppText onPress={showWay}>
            {[facilityName?.trim(), addressText(office)].filter(Boolean).join('\n')}
          </AppText>
        }
      />
      {PhoneNo ? <PhoneText>{PhoneNo}</PhoneText> : null}
      <AppText variant="bodyBold">{text('label_officeHours')}</AppText>
      {listed(officeHours?.value).map(({ dayOfWeek = '', beginHour, endHour }, position) => (
        <Label
          // biome-ignore lint/suspicious/noArrayIndexKey: a day with a long lunch break has two rows
          key={position}
          inLine
          title={dayOfWeek}
          value={`${text('label_open_hours')} ${[beginHour, endHour]
            .map(hour => hour && formatTime(hour, language))
            .filter(Boolean)
            .join(' - ')}`}
        />
      ))}
      <AppButton
        kind="smallLink"
        title={text('label_getDirections')}
        onPress={showWay}
        style={{ alignSelf: 'flex-start' }}
      />
    </View>
  );
}

/** Each office with its hours and directions. */
export function Locations({ offices }: { offices: DirectAnswers['changePCPMoreDetails']['key_address'] }) {
  const text = useChatText();
  return (
    <>
      <AppText variant="bodyBold">{text('label_officeLocations')}</AppText>
      {listed(offices).map(({ key_officeLocation: office }, position) =>
        // biome-ignore lint/suspicious/noArrayIndexKey: a doctor's offices may have the same name and street
        office ? <Office key={position} office={office} /> : null,
      )}
    </>
  );
}
