import { View } from 'react-native';
import { AppButton } from '@/components/buttons/AppButton';
import { handleMaps } from '@/components/outside/handleMaps';
import { AppText } from '@/components/text/AppText';
import { Label } from '@/components/text/Label';
import { PhoneText } from '@/components/text/PhoneText';
import type { DirectAnswers } from '@/services/chat/templates';
import { useChatText } from '../../../conversation/chatTexts';
import { addressLines } from '../Physician';

/** Each office, when it is open, and the way there. */
export function Locations({ offices }: { offices: DirectAnswers['changePCPMoreDetails']['key_address'] }) {
  const text = useChatText();
  const places = (offices ?? []).flatMap(office => office?.key_officeLocation ?? []);
  return (
    <>
      <AppText variant="bodyBold">{text('label_officeLocations')}</AppText>
      {places.map((place, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: offices of one doctor may share name and street
        <View key={position} style={{ gap: 8 }}>
          <Label
            title={text('label_location')}
            value={[place.facilityName?.trim(), addressLines(place)].filter(Boolean).join('\n')}
          />
          {place.PhoneNo ? <PhoneText>{place.PhoneNo}</PhoneText> : null}
          <AppText variant="bodyBold">{text('label_officeHours')}</AppText>
          {place.officeHours?.value?.map(({ dayOfWeek = '', beginHour, endHour }) => (
            <Label
              key={dayOfWeek}
              inLine
              title={dayOfWeek}
              value={`${text('label_open_hours')} ${beginHour} - ${endHour}`}
            />
          ))}
          <AppButton
            kind="smallLink"
            startsLeft
            title={text('label_getDirections')}
            onPress={() => handleMaps(place)}
          />
        </View>
      ))}
    </>
  );
}
