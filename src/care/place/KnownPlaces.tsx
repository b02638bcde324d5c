import House from 'lucide-react-native/icons/house';
import LocateFixed from 'lucide-react-native/icons/locate-fixed';
import { LinkRow } from '@/components/buttons/LinkRow';
import { RowCard } from '@/components/cards/Card';
import { useTexts } from '@/member/texts';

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
  return (
    <RowCard>
      <LinkRow
        icon={LocateFixed}
        title={texts.searchWhereIAm}
        note={isOff ? texts.permissionDenied : undefined}
        onPress={onFindMe}
      />
      {onGoHome ? <LinkRow icon={House} title={texts.searchAtHome} onPress={onGoHome} /> : null}
    </RowCard>
  );
}
