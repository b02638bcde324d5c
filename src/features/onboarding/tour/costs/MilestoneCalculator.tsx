/*
 * Lets the member choose a service and how much has been paid so far, and looks up the matching
 * price on Calculate. Nothing is computed: the milestone names a field of the service through
 * AMOUNTS. The choices and the result are in kept state, and a new choice clears the result, so a
 * price on show belongs to the choices above it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppButton } from '@/components/buttons/AppButton';
import { Card } from '@/components/cards/Card';
import { showAlert } from '@/components/feedback/showAlert';
import { DropDownButton } from '@/components/form/DropDownButton';
import { AppText } from '@/components/text/AppText';
import { useAnnouncement } from '@/components/text/useAnnouncement';
import { formatPrice } from '@/format/money';
import { useTexts } from '@/member/texts';
import { useKeptState } from '@/navigation/useModule';
import { sendEvent } from '@/services/analytics';
import type { MilestoneService } from '@/services/member/onboarding';
import { fill } from '@/texts/fill';
import { countPress } from '../../countPress';
import { getExploreMyPlanItems } from '../../events';
import { useRecordStep } from '../../useRecordStep';

/** The field with a service's price, depending on what the member has already paid. */
const AMOUNTS = {
  nothing: 'nothingPaidAmount',
  deductible: 'deductibleMilestoneAmount',
  outOfPocket: 'oopMilestoneAmount',
} as const satisfies Record<string, keyof MilestoneService>;

/**
 * The limits are formatted texts, used in labels and to decide which milestones exist. An empty
 * text counts as a limit that the plan lacks.
 */
interface MilestoneCalculatorProps {
  services: readonly MilestoneService[];
  /** The yearly limits as text. Plans may lack either of them. */
  deductible?: string;
  outOfPocket?: string;
}

/** Shows what care costs the member, depending on how much they have already paid this year. */
export function MilestoneCalculator({ services, deductible, outOfPocket }: MilestoneCalculatorProps) {
  const texts = useTexts('unBoxYourPlan');
  const record = useRecordStep(getExploreMyPlanItems);
  // Holds the chosen values, not the objects. They are looked up again on each render, so a value
  // that is no longer offered counts as not chosen.
  const [chosen, setChosen] = useKeptState<{ service?: string; milestone?: string }>('calculator', {});
  // Undefined means that nothing has been calculated, and an empty text that the service has no
  // price at this milestone. The two must stay apart, because only the second shows a message.
  const [calculatedAmount, setCalculatedAmount] = useKeptState<string | undefined>('calculated', undefined);
  const [isAsked, setAsked] = useState(false);
  // With a deductible of $500, a maximum of $3,000 and a service priced before the deductible,
  // there are three entries. Without a deductible the first one goes, and the 'deductible' entry
  // is labelled as nothing paid, since its price then applies from the start.
  const milestones: { value: keyof typeof AMOUNTS; label: string }[] = [
    ...(deductible && services.some(({ nothingPaidAmount }) => nothingPaidAmount)
      ? [{ value: 'nothing' as const, label: texts.nothingPaid }]
      : []),
    {
      value: 'deductible',
      label: deductible ? fill(texts.deductiblePaid, { amount: deductible }) : texts.nothingPaid,
    },
    ...(outOfPocket
      ? [{ value: 'outOfPocket' as const, label: fill(texts.outOfPocketPaid, { amount: outOfPocket }) }]
      : []),
  ];
  const service = services.find(({ value }) => value === chosen.service);
  const milestone = milestones.find(({ value }) => value === chosen.milestone);
  // Merges one choice into the other, so picking a service keeps the milestone. The old result
  // goes, as it no longer fits.
  const choose = (choice: typeof chosen) => {
    setChosen({ ...chosen, ...choice });
    setCalculatedAmount(undefined);
  };
  // A press with a choice missing calculates nothing but turns on the error messages. It is still
  // reported and logged, with undefined for what is missing.
  const calculate = () => {
    setAsked(true);
    if (service && milestone) setCalculatedAmount(service[AMOUNTS[milestone.value]] ?? '');
    sendEvent('cost_estimate', { cost_estimate_service: service, cost_estimate_milestone: milestone });
    record('COSTS_CALCULATE');
    countPress('Calculate');
  };
  // A missing price was stored as an empty text, so formatting yields nothing to show and the
  // message about no estimate takes its place.
  const result = calculatedAmount === undefined ? '' : formatPrice(calculatedAmount) || texts.noEstimate;
  // The hook has to run on every render, so it is the arguments that vary: without a result it
  // gets none.
  useAnnouncement(...(result ? [texts.youPayAbout, result] : []));
  // Errors wait for the first press on Calculate, then show under whichever field is empty and go
  // once it is filled.
  const missing = (choice: object | undefined) => (isAsked && !choice ? texts.pleaseSelect : undefined);
  return (
    <>
      <AppText variant="heading">{texts.whatWouldYouPay}</AppText>
      <Card style={styles.card}>
        <DropDownButton
          title={texts.careYouNeed}
          placeholder={texts.pleaseSelect}
          entries={services}
          selected={chosen.service}
          onSelect={({ value }) => choose({ service: value })}
          error={missing(service)}
        />
        <DropDownButton
          title={texts.alreadyPaid}
          placeholder={texts.pleaseSelect}
          entries={milestones}
          selected={chosen.milestone}
          onSelect={({ value }) => choose({ milestone: value })}
          error={missing(milestone)}
        />
        <View style={styles.end}>
          <AppButton kind="outlined" title={texts.calculate} onPress={calculate} style={styles.half} />
          <View style={styles.half}>
            {result ? (
              <>
                <AppText variant="note">{texts.youPayAbout}</AppText>
                <AppText variant={calculatedAmount ? 'amountLarge' : 'bodyBold'}>{result}</AppText>
              </>
            ) : null}
          </View>
        </View>
        <AppText variant="note">
          {`${texts.planPaysRest} `}
          <AppText
            variant="smallBold"
            onPress={() => showAlert({ title: texts.costShareBrief, message: texts.coinsuranceDescription })}
          >
            {texts.costShareBrief}
          </AppText>
        </AppText>
      </Card>
    </>
  );
}

/**
 * The button and the result share a row from a width of 255 (120 + 15 + 120) and wrap below that.
 * The minimum height reserves room for the result before there is one.
 */
const styles = StyleSheet.create({
  card: { gap: 10 },
  end: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 15, minHeight: 56 },
  half: { flexGrow: 1, flexBasis: 120 },
});
