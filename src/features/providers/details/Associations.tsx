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
  // Counted each time it is drawn, not only on a press.
  useEffect(() => sendEvent('privider details', 'show providers collapsable', 'show/hide providers'));
  return (
    <Section
      title={texts.physiciansHeader}
      summary={texts.physiciansSubHeader}
      isOpen={isOpen}
      onToggle={setOpen}
    >
      {/* Hospitals have so many that nobody would reach what comes below. */}
      <ScrollView nestedScrollEnabled tabIndex={0} style={styles.people} contentContainerStyle={styles.rows}>
        <People people={provider.physicianNames ?? []} from={provider} />
      </ScrollView>
    </Section>
  );
}

/** Who else of the member's network works under the same roof, to fold. */
export function Associations(props: AssociationsProps) {
  const hasNetwork = !useSelector(hasPlanEnded);
  return hasNetwork && props.provider.physicianNames?.length ? <Colleagues {...props} /> : null;
}

const styles = StyleSheet.create({ people: { maxHeight: 400 }, rows: { gap: 10 } });
