import Navigation from 'lucide-react-native/icons/navigation';
import Phone from 'lucide-react-native/icons/phone';
import { handleMaps, type Place } from '@/components/outside/handleMaps';
import { useCall } from '@/components/outside/useCall';
import { useTexts } from '@/member/texts';
import { isTablet } from '@/themes/metrics';
import type { CardAction } from './CardActions';

interface Reach {
  telephoneNumber?: string | null;
  /** Without a street there is no way to show. */
  place?: Place;
  /** In place of the call and of the way, where a list counts them. */
  onCall?: (telephoneNumber: string) => void;
  onWay?: (place: Place) => void;
}

/** The call to a provider and the way there, for their card. Tablets can't call: they show the number. */
export function useReachActions() {
  const texts = useTexts('providerSearch');
  const call = useCall();
  return ({ telephoneNumber, place, onCall = call, onWay = handleMaps }: Reach): CardAction[] => [
    ...(telephoneNumber
      ? [
          {
            icon: Phone,
            title: isTablet ? telephoneNumber : texts.call,
            onPress: () => onCall(telephoneNumber),
          },
        ]
      : []),
    ...(place?.addressLine1
      ? [{ icon: Navigation, title: texts.getDirections, onPress: () => onWay(place) }]
      : []),
  ];
}
