/*
 * Lists the addresses where a provider works, each in a card with a link for directions. The line
 * that `lineOf` builds does several jobs: it decides whether an office is shown, identifies its
 * card, and is both the visible text and part of the link's label.
 */
import Navigation from 'lucide-react-native/icons/navigation';
import { StyleSheet } from 'react-native';
import { AppButton } from '@/components/buttons/AppButton';
import { Card } from '@/components/cards/Card';
import { handleMaps } from '@/components/outside/handleMaps';
import { AppText } from '@/components/text/AppText';
import { SectionHeading } from '@/components/text/SectionHeading';
import { useTexts } from '@/member/texts';
import type { ProviderAddress, ProviderDetailsRecord } from '@/services/member/providerRecords';

/**
 * Missing parts leave no stray commas: "12 Main St", no second line, "Austin", "TX" and "78701"
 * give "12 Main St, Austin, TX 78701". With no parts at all the result is an empty string, which
 * the filter below treats as no office.
 */
const lineOf = ({ addressLine1, addressLine2, city, state, zipCode }: ProviderAddress) =>
  [addressLine1, addressLine2, city, [state, zipCode].filter(Boolean).join(' ')].filter(Boolean).join(', ');

const styles = StyleSheet.create({ link: { alignSelf: 'flex-start' } });

/** Where the provider works, each with the way there. */
export function Offices({ provider }: { provider: ProviderDetailsRecord }) {
  const texts = useTexts('providerSearch');
  // The record has address fields of its own, so it stands in as the only office when the list is
  // missing or empty.
  const offices = provider.address?.length ? provider.address : [provider];
  return (
    <>
      <SectionHeading title={texts.offices} />
      {offices.filter(lineOf).map(office => (
        <Card key={lineOf(office)}>
          <AppText>{lineOf(office)}</AppText>
          <AppButton
            kind="smallLink"
            icon={Navigation}
            title={texts.getDirections}
            label={`${texts.getDirections}, ${lineOf(office)}`}
            onPress={() => handleMaps(office)}
            style={styles.link}
          />
        </Card>
      ))}
    </>
  );
}
