/*
 * Draws a bar of costs by service, and below it a row per service with a dot in the bar's colour.
 * A row can unfold into its parts, which are drawn by the same component, so the depth follows the
 * data. Rows without parts open their claim if they have one.
 */
import { StyleSheet, View } from 'react-native';
import { LinkRow } from '@/components/buttons/LinkRow';
import { RowCard } from '@/components/cards/Card';
import { CollapsiblePanel } from '@/components/cards/CollapsiblePanel';
import { SegmentBar } from '@/components/charts/SegmentBar';
import { AppText } from '@/components/text/AppText';
import { Label } from '@/components/text/Label';
import { formatMoney, parseMoney } from '@/format/money';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';
import type { ServiceSpending } from '@/services/member/accumulators';
import { colors } from '@/themes/colors';

/** An entry for amounts from before the plan kept records. It has no details. */
const SEEDED = 'SEEDED';

/** The member's costs by kind of care, with their share of the total. */
export function ServicesLevel({ services }: { services: readonly ServiceSpending[] }) {
  // A cost that can't be parsed counts as 0 instead of being left out, so that values and colours
  // keep the same positions. Costs of 60, 30 and 10 give a limit of 100, so the segments fill the
  // whole bar.
  const costs = services.map(({ totalCost }) => parseMoney(totalCost) ?? 0);
  return (
    <RowCard>
      <View style={styles.whole}>
        <SegmentBar
          values={costs}
          limit={costs.reduce((sum, cost) => sum + cost, 0)}
          barColors={services.map(({ color = colors.neutral200 }) => color)}
        />
      </View>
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

/**
 * Picks one of three forms, in this order: a panel if there are parts, a link if there is a claim,
 * else a plain line.
 */
function Service({ service }: { service: ServiceSpending }) {
  const { openClaim } = useTexts('deductibles');
  const { serviceName, totalCost, services: parts = [], claimNb } = service;
  const cost = formatMoney(totalCost);
  // Parts win over a claim number, so an entry with both unfolds, and its own claim isn't linked.
  // The recursion ends at entries without parts.
  if (serviceName !== SEEDED && parts.length)
    return (
      <CollapsiblePanel title={serviceName} summary={<AppText>{cost}</AppText>}>
        {parts.map((part, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two payments may be identical
          <Service key={place} service={part} />
        ))}
      </CollapsiblePanel>
    );
  // A seeded entry is kept out here too, so it falls through to the plain line even if it carries
  // a claim number.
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

/**
 * The top margin of the dot sets its centre 26 points down, near the middle of the first line of
 * an entry, and it stays there when a panel unfolds.
 */
const styles = StyleSheet.create({
  whole: { paddingVertical: 15 },
  service: { flexDirection: 'row', gap: 12 },
  dot: { width: 12, height: 12, borderRadius: 6, marginTop: 20 },
  entry: { flex: 1 },
  plain: { minHeight: 44, alignItems: 'center' },
});
