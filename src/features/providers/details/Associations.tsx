import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { hasPlanEnded } from '@/member/plan/cover';
import { useTexts } from '@/member/texts';
import { sendEvent } from '@/services/analytics';
import type { ProviderDetailsRecord } from '@/services/member/providerRecords';
import { Section } from '../Section';
import { People } from './People';

interface AssociationsProps {
  provider: ProviderDetailsRecord;
  startsOpen?: boolean;
}

function Colleagues({ provider, startsOpen = false }: AssociationsProps) {
  const texts = useTexts('providerSearch');
  const [isOpen, setOpen] = useState(startsOpen);
  // Sent each time the section renders, not only when it is pressed.
  useEffect(() => sendEvent('privider details', 'show providers collapsable', 'show/hide providers'));
  return (
    <Section
      title={texts.physiciansHeader}
      summary={texts.physiciansSubHeader}
      isOpen={isOpen}
      onToggle={setOpen}
    >
      {/* Hospitals have so many doctors that this list scrolls separately. Otherwise, members wouldn't reach the
          content below. */}
      <ScrollView nestedScrollEnabled tabIndex={0} style={styles.people} contentContainerStyle={styles.rows}>
        <People people={provider.physicianNames ?? []} from={provider} />
      </ScrollView>
    </Section>
  );
}

/** A collapsible list of others in the member's network who work at the same place. */
export function Associations(props: AssociationsProps) {
  const hasNetwork = !useSelector(hasPlanEnded);
  return hasNetwork && props.provider.physicianNames?.length ? <Colleagues {...props} /> : null;
}

const styles = StyleSheet.create({ people: { maxHeight: 400 }, rows: { gap: 10 } });
