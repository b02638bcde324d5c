import House from 'lucide-react-native/icons/house';
import LocateFixed from 'lucide-react-native/icons/locate-fixed';
import { useSelector } from 'react-redux';
import { LinkRow } from '@/components/buttons/LinkRow';
import { RowCard } from '@/components/cards/Card';
import { useTexts } from '@/member/texts';
import { getHomeAddress } from '../select/memberAddresses';

interface KnownPlacesProps {
  onFindMe: () => void;
  /** Left out where nobody knows their address. */
  onGoHome?: () => void;
  /** The phone tells nothing. */
  isOff: boolean;
}

/** Places that nobody has to write: where the member is, and their home. */
export function KnownPlaces({ onFindMe, onGoHome, isOff }: KnownPlacesProps) {
  const texts = useTexts('providerSearch');
  // Whoever has moved sees which home the plan knows.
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
