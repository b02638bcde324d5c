import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import { StyleSheet, View } from 'react-native';
import { numberOf } from '@/care/selectors';
import { CollapsiblePanel } from '@/components/cards/CollapsiblePanel';
import { InfoTip } from '@/components/feedback/InfoTip';
import { AppText } from '@/components/text/AppText';
import { Icon } from '@/components/text/Icon';
import { formatMoney } from '@/format/money';
import { useTexts } from '@/member/texts';
import type { ProcedureEstimate, ProcedureLine } from '@/services/member/estimateRecords';
import { colors } from '@/themes/colors';

function Line({ line }: { line: ProcedureLine }) {
  const texts = useTexts('providerSearch');
  const { procedureCode, procedureDescription, qty, totalCostProcedureCodes, costAvailabilityStatus } = line;
  const amount = numberOf(totalCostProcedureCodes);
  const isMissing = costAvailabilityStatus === 'NOT_AVAILABLE' || amount === null;
  const isWhole = costAvailabilityStatus === 'AVAILABLE' && !isMissing;
  return (
    <View style={styles.line}>
      <View style={styles.what}>
        <AppText variant="small">{[procedureCode, procedureDescription].filter(Boolean).join(' - ')}</AppText>
        <AppText variant="note">{`${texts.provCostPgClmDetQty} ${qty ?? 1}`}</AppText>
      </View>
      {isWhole ? null : (
        <InfoTip
          title={procedureDescription ?? ''}
          icon={TriangleAlert}
          color={isMissing ? undefined : colors.cautionText}
        >
          {isMissing ? texts.sosCostPgProcEstNaToolTip3 : texts.sosCostPgProcEstNaToolTip4}
        </InfoTip>
      )}
      <AppText variant="smallBold" color={isWhole || isMissing ? undefined : colors.cautionText}>
        {isMissing ? texts.sosCostPgProcEstNa : formatMoney(amount)}
      </AppText>
    </View>
  );
}

interface AccordianProps {
  data: ProcedureEstimate;
  /** Costs nothing, because the member has already reached their out-of-pocket maximum. */
  isPastLimit?: boolean;
  onToggle: () => void;
}

/** One part of a treatment, with its provider and the prices of its procedures. */
export function Accordian({ data, isPastLimit, onToggle }: AccordianProps) {
  const texts = useTexts('providerSearch');
  const { pastLimit } = useTexts('setsOfServicesCompare');
  const { displayTag = '', providerDisplayName, estimatedCost, procedures } = data;
  const cost = numberOf(estimatedCost);
  const isWhole = procedures?.every(line => line.costAvailabilityStatus === 'AVAILABLE');
  return (
    <CollapsiblePanel
      title={displayTag}
      aside={
        <>
          {isWhole ? null : <Icon of={TriangleAlert} size={16} color={colors.cautionText} />}
          <AppText variant="bodyBold" color={isWhole ? undefined : colors.cautionText}>
            {cost === null ? texts.sosCostPgProcEstNa : formatMoney(cost)}
          </AppText>
        </>
      }
      summary={
        providerDisplayName || isPastLimit ? (
          <>
            {providerDisplayName ? <AppText variant="note">{providerDisplayName}</AppText> : null}
            {isPastLimit ? <AppText variant="note">{pastLimit}</AppText> : null}
          </>
        ) : null
      }
      onToggle={onToggle}
    >
      {(procedures ?? []).map((line, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the same procedure may be listed twice
        <Line key={place} line={line} />
      ))}
    </CollapsiblePanel>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 6 },
  what: { flex: 1 },
});
