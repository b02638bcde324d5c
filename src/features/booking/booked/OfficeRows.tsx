import MapPin from 'lucide-react-native/icons/map-pin';
import Phone from 'lucide-react-native/icons/phone';
import { RowCard } from '@/components/cards/Card';
import { FactRow } from '@/components/cards/FactRow';
import { handleMaps } from '@/components/outside/handleMaps';
import { useCall } from '@/components/outside/useCall';
import { useTexts } from '@/member/texts';
import { sendEvent } from '@/services/analytics';
import { placeOf } from '../provider';
import type { VisitFacts } from '../visit/useVisit';

/** The office's address and phone number, with buttons for directions and calls. */
export function OfficeRows({ visit }: { visit: VisitFacts }) {
  const { call: callText, getDirections } = useTexts('providerSearch');
  const call = useCall();
  const place = placeOf(visit.provider);
  const show = () => {
    sendEvent('appointment scheduling scenario', 'opening maps scenario', 'user is opened maps: office');
    handleMaps(place);
  };
  const { phone } = visit;
  return (
    <RowCard>
      {place.addressLine1 ? (
        <FactRow
          icon={MapPin}
          title={place.addressLine1}
          note={[place.addressLine2, place.city, place.state].filter(Boolean).join(', ')}
          link={{ title: getDirections, onPress: show }}
        />
      ) : null}
      {phone ? (
        <FactRow icon={Phone} title={phone} link={{ title: callText, onPress: () => call(phone) }} />
      ) : null}
    </RowCard>
  );
}
