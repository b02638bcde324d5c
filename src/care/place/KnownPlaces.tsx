import House from 'lucide-react-native/icons/house';
import LocateFixed from 'lucide-react-native/icons/locate-fixed';
import { useSelector } from 'react-redux';
import { LinkRow } from '@/components/buttons/LinkRow';
import { RowCard } from '@/components/cards/Card';
import { useTexts } from '@/member/texts';
import { getHomeAddress } from '../select/memberAddresses';

interface KnownPlacesProps {
  onFindMe: () => void;
  /** Omitted if the member's address is unknown. */
  onGoHome?: () => void;
  /** The device doesn't share its position. */
  isOff: boolean;
}

/** Places that the member needn't type: the current position and their home. */
export function KnownPlaces({ onFindMe, onGoHome, isOff }: KnownPlacesProps) {
  const texts = useTexts('providerSearch');
  // Shows the address, so that members who have moved see which home the plan knows.
  const home = useSelector(getHomeAddress);
  return (
    <RowCard>
      <LinkRow
        icon={LocateFixed}
        title={texts.searchWhereIAm}
        note={isOff ? texts.permissionDenied : undefined}
        onPress={onFindMe}
      />
      {onGoHome ? <LinkRow icon={House} title={texts.searchAtHome} note={home} onPress={onGoHome} /> : null}
    </RowCard>
  );
}
