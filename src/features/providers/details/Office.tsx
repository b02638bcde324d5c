import MapPin from 'lucide-react-native/icons/map-pin';
import Phone from 'lucide-react-native/icons/phone';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { numberOf } from '@/care/selectors';
import { AppButton } from '@/components/buttons/AppButton';
import { RowCard } from '@/components/cards/Card';
import { AppText } from '@/components/text/AppText';
import { Icon } from '@/components/text/Icon';
import { useTexts } from '@/member/texts';
import type { ProviderAddress } from '@/services/member/providerRecords';
import { fill } from '@/texts/fill';
import type { Drawing } from '@/themes/drawings';
import { useReach } from './useReach';

interface RowProps {
  icon: Drawing;
  children: ReactNode;
  link?: { title: string; label: string; onPress: () => void };
}

const Row = ({ icon, children, link }: RowProps) => (
  <View style={styles.row}>
    <Icon of={icon} size={20} />
    <View style={styles.text}>{children}</View>
    {link ? <AppButton kind="link" {...link} /> : null}
  </View>
);

interface OfficeProps {
  office: ProviderAddress;
  /** Whether somebody is there now. */
  openNow?: string;
  /** At the top of the page: how far it is and when it opens; the tab for places has the rest. */
  isGlance?: boolean;
  children?: ReactNode;
}

/** One place where a provider works, with the way there and the call. */
export function Office({ office, openNow, isGlance = false, children }: OfficeProps) {
  const texts = useTexts('providerSearch');
  const { showWay, call } = useReach();
  const { addressLine1, addressLine2, city, state, zipCode, telephoneNumber } = office;
  const street = [addressLine1, addressLine2].filter(Boolean).join(', ');
  const miles = numberOf(office.distance);
  const town = [city, [state, zipCode].filter(Boolean).join(' ')].filter(Boolean).join(', ');
  const away = miles === null ? '' : fill(texts.miles, { miles: miles.toFixed(1) });
  return (
    <RowCard>
      {street || town ? (
        <Row
          icon={MapPin}
          link={{
            title: texts.getDirections,
            label: `${texts.getDirections}, ${street}`,
            onPress: () => showWay(office),
          }}
        >
          <AppText>{street}</AppText>
          <AppText variant="note">
            {[(!isGlance || !away) && town, away, openNow].filter(Boolean).join(' · ')}
          </AppText>
        </Row>
      ) : null}
      {telephoneNumber ? (
        <Row
          icon={Phone}
          link={{
            title: texts.call,
            label: `${texts.call} ${telephoneNumber}`,
            onPress: () => call(telephoneNumber),
          }}
        >
          <AppText>{telephoneNumber}</AppText>
        </Row>
      ) : null}
      {children}
    </RowCard>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 52, paddingVertical: 4 },
  text: { flex: 1 },
});
