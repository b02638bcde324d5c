/*
 * Shows one page for each hospital, with a grid of its departments, in a collapsible section. The
 * keys of `hospitals` serve as the names, the page keys and the way back to each department list.
 */
import { HorizontalPager } from '@/components/cards/HorizontalPager';
import { useTexts } from '@/member/texts';
import type { ProviderDetailsRecord } from '@/services/member/providerRecords';
import { brand } from '@/themes/brand';
import { Section } from '../Section';
import { PhysicianGrid } from './PhysicianGrid';

interface SpecialtyServicesProps {
  hospitals: ProviderDetailsRecord['hospitalBasedPhysicians'];
  startsOpen?: boolean;
}

/** The keys of the second brand's hospitals contain this. */
const SECOND_BRAND = 'PLR';

/** For each hospital where the provider works, the departments that send separate bills. */
export function SpecialtyServices({ hospitals, startsOpen }: SpecialtyServicesProps) {
  const { specialtyServicesTitle } = useTexts('providerSearch');
  // Only in the app `CalveraVaska` are keys that contain `PLR` dropped; elsewhere the first
  // condition already lets every key through.
  const names = Object.keys(hospitals ?? {}).filter(
    name => brand.appId !== 'CalveraVaska' || !name.includes(SECOND_BRAND),
  );
  // Checked after the filter, so hospitals that were all dropped don't leave an empty section
  // behind.
  if (!names.length) return null;
  return (
    <Section title={specialtyServicesTitle} startsOpen={startsOpen}>
      <HorizontalPager
        items={names}
        keyOf={name => name}
        renderPage={(name, place) => (
          <PhysicianGrid
            network={name}
            departments={hospitals?.[name] ?? []}
            place={place + 1}
            total={names.length}
          />
        )}
        dots={false}
      />
    </Section>
  );
}
