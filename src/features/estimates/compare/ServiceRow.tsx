/*
 * Shows one part of the treatment as a row: a heading that opens and closes, and below it a card
 * per estimate with provider and price. Each cell joins two sources, the service for the provider
 * and total, and the work for the procedures. Opening the heading reveals the procedures in all
 * cards at once, and the caller is told about each toggle. Row places the cards under the
 * estimates by position, so the cells must come in the order of the columns.
 */
import ThumbsUp from 'lucide-react-native/icons/thumbs-up';
import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { getIsPpnEligible, numberOf } from '@/care/selectors';
import { Card } from '@/components/cards/Card';
import { CollapsiblePanel } from '@/components/cards/CollapsiblePanel';
import { AppText } from '@/components/text/AppText';
import { Icon } from '@/components/text/Icon';
import { formatMoney } from '@/format/money';
import { useTexts } from '@/member/texts';
import type { Availability, ComparedService, ProcedureEstimate } from '@/services/member/estimateRecords';
import { colors } from '@/themes/colors';
import { Row } from './SideBySide';

/**
 * An undefined status, as in a cell without a service, is not a gap.
 */
const hasGap = (status?: Availability) => status === 'NOT_AVAILABLE' || status === 'PARTIALLY_AVAILABLE';

interface ServiceRowProps {
  title?: string;
  /** The provider and price in each estimate. */
  cells: readonly { service?: ComparedService; work?: ProcedureEstimate }[];
  /**
   * Only reports the change. Whether the row is open is kept here, not by the caller.
   */
  onToggle: (isOpen: boolean) => void;
}

/** One part of the treatment in all estimates. Opens to show the procedures. */
export function ServiceRow({ title = '', cells, onToggle }: ServiceRowProps) {
  const { notAvailableLabel } = useTexts('setsOfServicesCompare');
  const { preferred } = useTexts('providerSearch');
  // The preferred mark needs both this flag and isPpnProvider on the service, so without the flag
  // no card in the row shows it.
  const isPpnEligible = useSelector(getIsPpnEligible);
  // Each row has its own state, so several can be open together. While open, a procedure with a
  // quantity of 3 starts with "3 ×", and one with a quantity of 1 or none shows just its
  // description.
  const [isOpen, setOpen] = useState(false);
  // Used for the total of the service and for each procedure, each with its own status.
  // NOT_AVAILABLE wins over any amount, while PARTIALLY_AVAILABLE still shows the amount. The
  // amount is of unknown type, so numberOf has to read it, and null from there also gives the
  // label for a missing price.
  const priceOf = (amount: unknown, status?: Availability) => {
    const known = status === 'NOT_AVAILABLE' ? null : numberOf(amount);
    return known === null ? notAvailableLabel : formatMoney(known);
  };
  // The same element is used in the heading and in the cards. The heading shows it if any estimate
  // has a gap in this part, so the gap is noticeable before looking through the cards.
  const warning = <Icon of={TriangleAlert} size={16} color={colors.cautionText} />;
  return (
    <Row
      heading={
        <CollapsiblePanel
          title={title}
          aside={cells.some(({ service }) => hasGap(service?.costAvailabilityStatus)) ? warning : null}
          isOpen={isOpen}
          onToggle={next => {
            // Opens or closes the row itself before the caller hears of it.
            setOpen(next);
            onToggle(next);
          }}
        />
      }
    >
      {cells.map(({ service = {}, work }, place) => {
        // A cell without a service gets an empty object, so its card is still drawn and the
        // following cards stay under their own estimates.
        const { providerDisplayName, isPpnProvider, claimServiceTotal, costAvailabilityStatus } = service;
        const isGapped = hasGap(costAvailabilityStatus);
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: a column is identified by its position
          <Card key={place} style={styles.card}>
            <View style={styles.line}>
              <AppText variant="small" style={styles.name}>
                {providerDisplayName}
              </AppText>
              {isGapped ? warning : null}
              <AppText variant="bodyBold" color={isGapped ? colors.cautionText : undefined}>
                {priceOf(claimServiceTotal, costAvailabilityStatus)}
              </AppText>
            </View>
            {isPpnEligible && isPpnProvider ? (
              <View style={styles.line}>
                <Icon of={ThumbsUp} size={16} />
                <AppText variant="note">{preferred}</AppText>
              </View>
            ) : null}
            {isOpen
              ? (work?.procedures ?? []).map((line, position) => (
                  // biome-ignore lint/suspicious/noArrayIndexKey: the same procedure may be listed twice
                  <View key={position} style={styles.line}>
                    <AppText variant="note" style={styles.name}>
                      {[(line.qty ?? 1) > 1 && `${line.qty} ×`, line.procedureDescription]
                        .filter(Boolean)
                        .join(' ')}
                    </AppText>
                    <AppText variant="note">
                      {priceOf(line.totalCostProcedureCodes, line.costAvailabilityStatus)}
                    </AppText>
                  </View>
                ))
              : null}
          </Card>
        );
      })}
    </Row>
  );
}

/**
 * The name takes the free width, which pushes the warning and the price to the end of the line.
 */
const styles = StyleSheet.create({
  card: { gap: 6, paddingVertical: 12 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flex: 1 },
});
