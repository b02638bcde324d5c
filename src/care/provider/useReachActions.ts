import Navigation from 'lucide-react-native/icons/navigation';
import Phone from 'lucide-react-native/icons/phone';
import { handleMaps, type Place } from '@/components/outside/handleMaps';
import { useCall } from '@/components/outside/useCall';
import { useTexts } from '@/member/texts';
import { isTablet } from '@/themes/metrics';
import type { CardAction } from './CardActions';

interface Reach {
  telephoneNumber?: string | null;
  /** Without a street, there are no directions. */
  place?: Place;
  /** These replace the call and the directions in lists that count them. */
  onCall?: (telephoneNumber: string) => void;
  onWay?: (place: Place) => void;
}

/**
 * The buttons on a provider's card for directions and for calling them. Tablets can't call, so they show the number.
 */
export function useReachActions() {
  const texts = useTexts('providerSearch');
  const call = useCall();
  return ({ telephoneNumber, place, onCall = call, onWay = handleMaps }: Reach): CardAction[] => [
    ...(place?.addressLine1
      ? [{ icon: Navigation, title: texts.getDirections, onPress: () => onWay(place) }]
      : []),
    ...(telephoneNumber
      ? [
          {
            icon: Phone,
            title: isTablet ? telephoneNumber : texts.call,
            onPress: () => onCall(telephoneNumber),
          },
        ]
      : []),
  ];
}
