import MapPin from 'lucide-react-native/icons/map-pin';
import Phone from 'lucide-react-native/icons/phone';
import type { ReactNode } from 'react';
import { numberOf } from '@/care/selectors';
import { RowCard } from '@/components/cards/Card';
import { FactRow } from '@/components/cards/FactRow';
import { useTexts } from '@/member/texts';
import type { ProviderAddress } from '@/services/member/providerRecords';
import { fill } from '@/texts/fill';
import { useReach } from './useReach';

interface OfficeProps {
  office: ProviderAddress;
  /** Says whether the office is open now. */
  openNow?: string;
  /** The short version at the top of the page, with the distance and hours. The tab for locations has the rest. */
  isGlance?: boolean;
  children?: ReactNode;
}

/** One of a provider's locations, with buttons for directions and calls. */
export function Office({ office, openNow, isGlance = false, children }: OfficeProps) {
  const texts = useTexts('providerSearch');
  const { showWay, call } = useReach();
  const { addressLine1, addressLine2, city, state, zipCode, telephoneNumber } = office;
  const street = [addressLine1, addressLine2].filter(Boolean).join(', ');
  const miles = numberOf(office.distance);
  const town = [city, [state, zipCode].filter(Boolean).join(' ')].filter(Boolean).join(', ');
  const away = miles === null ? '' : fill(texts.miles, { miles: miles.toFixed(1) });
  if (!street && !town && !telephoneNumber && !children) return null;
  return (
    <RowCard>
      {street || town ? (
        <FactRow
          icon={MapPin}
          title={street}
          note={[(!isGlance || !away) && town, away, openNow].filter(Boolean).join(' · ')}
          link={{ title: texts.getDirections, onPress: () => showWay(office) }}
        />
      ) : null}
      {telephoneNumber ? (
        <FactRow
          icon={Phone}
          title={telephoneNumber}
          link={{ title: texts.call, onPress: () => call(telephoneNumber) }}
        />
      ) : null}
      {children}
    </RowCard>
  );
}
