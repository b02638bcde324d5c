import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppButton } from '@/components/buttons/AppButton';
import { Card } from '@/components/cards/Card';
import { Tabs } from '@/components/cards/Tabs';
import { ToggleButton } from '@/components/cards/ToggleButton';
import { openWebPage } from '@/components/outside/openWebPage';
import { useTexts } from '@/member/texts';
import type { CostLimits, Network } from '@/services/member/costs';
import { AccumsBreakdown } from './AccumsBreakdown';
import type { PriceGap } from './AccumulatorChart';
import { hasLimit, limitOf } from './limitOf';

export type AccumulatorControl = 'inNetwork' | 'preferredNetwork' | 'Member' | 'Family' | 'glossary';

interface CostAccumulatorProps {
  /** A provider's price, or an estimate. */
  costs: CostLimits;
  /** Shows how out-of-network care counts. */
  isOON?: boolean;
  /** The provider is in the plan's preferred network, so that network's limits come first. */
  isPpnProvider?: boolean;
  /** The price is unknown, or known only in part. */
  gap?: PriceGap;
  /** Called when the member presses a control, so that the page can send its own events. */
  onControl?: (control: AccumulatorControl) => void;
}

/** How a cost counts toward the deductible and the out-of-pocket maximum, for the member alone or the whole family. */
export function CostAccumulator({ costs, isOON, isPpnProvider, gap, onControl }: CostAccumulatorProps) {
  const texts = useTexts('providerSearch');
  const hasAny = (network: Network, who: 'Member' | 'Family') => hasLimit(costs, network, who);
  const hasPreferred = hasAny('preferredNetwork', 'Member');
  const [tab, setTab] = useState<'inNetwork' | 'preferredNetwork'>(
    isPpnProvider && hasPreferred ? 'preferredNetwork' : 'inNetwork',
  );
  const [scope, setScope] = useState<'Member' | 'Family'>('Member');
  const network = isOON ? 'outOfNetwork' : tab;
  const who = hasAny(network, 'Family') ? scope : 'Member';
  if (!hasAny(network, 'Member') && !hasAny(network, 'Family') && !hasPreferred) return null;

  const openGlossary = () => {
    onControl?.('glossary');
    openWebPage(texts.viewPlanGlossaryURL);
  };
  return (
    <Card style={styles.card}>
      {hasPreferred && !isOON ? (
        <Tabs
          items={[
            { key: 'inNetwork', title: texts.inNetworkTab },
            { key: 'preferredNetwork', title: texts.preferredTab },
          ]}
          selected={tab}
          onSelect={key => {
            onControl?.(key);
            setTab(key);
          }}
        />
      ) : null}
      {hasAny(network, 'Family') ? (
        <ToggleButton
          items={[
            { key: 'Member', title: texts.individual },
            { key: 'Family', title: texts.family },
          ]}
          selected={who}
          onSelect={key => {
            onControl?.(key);
            setScope(key);
          }}
        />
      ) : null}
      <AccumsBreakdown accumType="deductible" bar={limitOf(costs, `${network}${who}Deductible`)} gap={gap} />
      <AccumsBreakdown
        accumType="outOfPocket"
        bar={limitOf(costs, `${network}${who}OutOfPocket`)}
        gap={gap}
      />
      <View style={styles.link}>
        <AppButton kind="smallLink" title={texts.viewPlanGlossary} onPress={openGlossary} />
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({ card: { gap: 12 }, link: { alignItems: 'flex-start' } });
