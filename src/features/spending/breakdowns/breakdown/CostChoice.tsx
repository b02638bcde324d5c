/*
 * Offers the two choices that narrow the breakdown: the type of cost and the network. The chosen
 * values live in useChoices, and each change is passed to choose together with the name of its
 * event. The amounts already in the accumulators state decide how the inside network is worded.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { DropDownButton } from '@/components/form/DropDownButton';
import { getPlanKind } from '@/member/plan/memberFlags';
import { useTexts } from '@/member/texts';
import { accumulatorRows, networksIn } from '../../selectors';
import { accumulators } from '../../state';
import type { useChoices } from './useChoices';

/**
 * Tests for the first tier alone. It returns a boolean, so useSelector renders again only when the
 * result flips, not whenever the rows change.
 */
const hasTiersInside = (root: object) =>
  networksIn(accumulatorRows(accumulators.read(root).accumulators)).includes('tier1Network');

/** Chooses the limit and network for the costs on the page. */
export function CostChoice({ choices }: { choices: ReturnType<typeof useChoices> }) {
  const texts = useTexts('deductibles');
  const { benefitType, networkType, choose } = choices;
  const hasTiers = useSelector(hasTiersInside);
  // Members with a supplement plan get no network choice, but networkType keeps its value and
  // remains part of the question.
  const hasNetwork = useSelector(getPlanKind) !== 'supplement';
  // The value goes into the request, while the event is just the end of an analytics name:
  // choosing deductibles reports BREAKDOWN_ACCUMULATOR_SELECTOR_DEDUCTIBLE.
  const costs = [
    { value: 'deductibles', label: texts.deductibleCosts, event: 'DEDUCTIBLE' },
    { value: 'OOP', label: texts.outOfPocketCosts, event: 'OOP' },
  ] as const;
  const networks = [
    { value: 'INN', label: hasTiers ? texts.careInAllTiers : texts.careInNetwork, event: 'IN_NETWORK' },
    { value: 'OON', label: texts.careOutOfNetwork, event: 'OUT_OF_NETWORK' },
  ] as const;
  return (
    <View style={styles.choices}>
      <DropDownButton
        face="box"
        title={texts.costs}
        entries={costs}
        selected={benefitType}
        onSelect={({ value, event }) =>
          choose({ benefitType: value }, `BREAKDOWN_ACCUMULATOR_SELECTOR_${event}`)
        }
      />
      {hasNetwork ? (
        <DropDownButton
          face="box"
          title={texts.network}
          entries={networks}
          selected={networkType}
          onSelect={({ value, event }) =>
            choose({ networkType: value }, `BREAKDOWN_NETWORK_SELECTOR_${event}`)
          }
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ choices: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 } });
