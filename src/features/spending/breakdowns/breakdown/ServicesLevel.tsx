import { StyleSheet, View } from 'react-native';
import { LinkRow } from '@/components/buttons/LinkRow';
import { RowCard } from '@/components/cards/Card';
import { CollapsiblePanel } from '@/components/cards/CollapsiblePanel';
import { AppText } from '@/components/text/AppText';
import { Label } from '@/components/text/Label';
import { formatMoney } from '@/format/money';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';
import type { ServiceSpending } from '@/services/member/accumulators';

/** An entry that stands for what was counted before the plan kept records: there is nothing behind it. */
const SEEDED = 'SEEDED';

/** What each kind of care has cost the member. */
export function ServicesLevel({ services }: { services: readonly ServiceSpending[] }) {
  return (
    <RowCard>
      {services.map(service => (
        <View key={service.serviceName} style={styles.service}>
          <View style={[styles.dot, { backgroundColor: service.color }]} aria-hidden />
          <View style={styles.entry}>
            <Service service={service} />
          </View>
        </View>
      ))}
    </RowCard>
  );
}

function Service({ service }: { service: ServiceSpending }) {
  const { openClaim } = useTexts('deductibles');
  const { serviceName, totalCost, services: parts = [], claimNb } = service;
  const cost = formatMoney(totalCost);
  if (serviceName !== SEEDED && parts.length)
    return (
      <CollapsiblePanel title={serviceName} summary={<AppText>{cost}</AppText>}>
        {parts.map((part, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two payments may be alike
          <Service key={place} service={part} />
        ))}
      </CollapsiblePanel>
    );
  if (serviceName !== SEEDED && claimNb)
    return (
      <LinkRow
        title={serviceName}
        note={`${cost} · ${openClaim}`}
        onPress={() => NavigationService.navigate('claims', { screen: 'claimsDetail', claimId: claimNb })}
      />
    );
  return <Label inLine title={serviceName} value={cost} style={styles.plain} />;
}

const styles = StyleSheet.create({
  service: { flexDirection: 'row', gap: 12 },
  dot: { width: 12, height: 12, borderRadius: 6, marginTop: 20 },
  entry: { flex: 1 },
  plain: { minHeight: 44, alignItems: 'center' },
});
