/*
 * Shows the plan's limits as tabs, with a card for the selected one. The rows are narrowed in
 * steps: first to limits with a network, then to one network and, if asked, to the family or one
 * person. The tab and network are kept as the member chose them, but each render checks them
 * against the rows that exist. `PaidCard` then draws the row that is left.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/cards/Card';
import { Tabs } from '@/components/cards/Tabs';
import { Donut } from '@/components/charts/Donut';
import { SegmentBar } from '@/components/charts/SegmentBar';
import { PageState } from '@/components/page/PageState';
import { AppText } from '@/components/text/AppText';
import { Label } from '@/components/text/Label';
import { formatPrice } from '@/format/money';
import { useTexts } from '@/member/texts';
import { listState } from '@/module/listState';
import type { Answered } from '@/module/useAnswer';
import { useKeptState } from '@/navigation/useModule';
import { sendOlderEvent } from '@/services/analytics';
import type { Accumulators } from '@/services/member/accumulators';
import { LimitSentence } from '../limits/LimitSentence';
import { NetworkChoice } from '../NetworkChoice';
import {
  type AccumulatorRow,
  accumulatorRows,
  amountsFor,
  isLimit,
  type Network,
  networksIn,
  toldRows,
  usageOf,
  withFamily,
} from '../selectors';
import { useNothingToShow } from '../useNothingToShow';
import { paidShare } from './paidShare';
import { endsRound } from './progressBars';

interface DeductibleTabsProps {
  /**
   * The page does the loading, so this component only interprets the result and passes on its
   * `retry`.
   */
  reading: Answered<Accumulators>;
  /** Hides either the family's limits or those for one person. */
  isFamily?: boolean;
}

/** The plan's limits, each on its own tab. */
export function DeductibleTabs({ reading, isFamily }: DeductibleTabsProps) {
  // Sent after each render. The event is called an error, but isn't one.
  useEffect(() => sendOlderEvent('Benefits scenario', 'deductibles', 'deductibles error'));
  const texts = useTexts('deductibles');
  const nothing = useNothingToShow();
  const [tab, setTab] = useKeptState('tab', '');
  const [chosen, choose] = useKeptState<Network>('network', 'inNetwork');
  const { state, answer, retry } = reading;
  // These are the limits of every network and person. The network choice and `withFamily` need
  // them before they are narrowed further.
  const all = accumulatorRows(answer).filter(row => row.network && isLimit(row));
  const told = listState(state, toldRows(answer), all);
  const networks = networksIn(all);
  // A kept network may be absent from these rows. The first one available then stands in for it,
  // without overwriting the choice, so the choice counts again when its rows return.
  const network = networks.includes(chosen) ? chosen : (networks[0] ?? chosen);
  // When `isFamily` is undefined, the family's limits and a person's get tabs next to each other.
  const rows = all.filter(
    row => row.network === network && (isFamily === undefined || row.isFamily === isFamily),
  );
  // The kept tab starts as an empty text and may name a group that this network lacks. The first
  // row is used in both cases.
  const row = rows.find(({ group }) => group === tab) ?? rows[0];
  // This reads the unfiltered rows, because `all` holds nothing but limits.
  const { coinsurance } = amountsFor(accumulatorRows(answer), { isFamily, networks: [network] });
  const nameOf = (limit: AccumulatorRow) => {
    if (limit.kind === 'deductible') return limit.isFamily ? texts.familyDeductible : texts.yourDeductible;
    return limit.isFamily ? texts.familyOutOfPocket : texts.yourOutOfPocket;
  };
  const select = (group: string) => {
    sendOlderEvent('Benefits scenario', 'deductibles', 'accumulator list');
    setTab(group);
  };
  // There can be limits in the answer but none for this network and person. The page then counts
  // as empty instead of showing tabs without a card.
  return (
    <PageState state={told === 'shown' && !row ? 'empty' : told} onRetry={retry} {...nothing}>
      <Tabs
        items={rows.map(entry => ({ key: entry.group, title: nameOf(entry) }))}
        selected={row?.group ?? ''}
        onSelect={select}
      />
      <NetworkChoice networks={networks} selected={network} onSelect={choose} />
      {row ? (
        <PaidCard
          key={row.key}
          row={withFamily(all, row)}
          limits={rows.length}
          share={coinsurance?.coinsurance}
        />
      ) : null}
    </PageState>
  );
}

interface PaidCardProps {
  row: AccumulatorRow;
  /** The number of the plan's limits. */
  limits: number;
  /** The percentage that the member pays after reaching the deductible. */
  share?: number;
}

function PaidCard({ row, limits, share }: PaidCardProps) {
  // `endsRound` advances a counter shared by all cards, so it must run when a card is mounted and
  // not on each render. The card's `key` mounts a new one for another row. With 4 limits, every
  // fourth card mounted gets the bar.
  const [hasBar] = useState(() => endsRound(limits));
  const texts = useTexts('deductibles');
  // Any kind other than a deductible uses the out-of-pocket texts.
  const kind = row.kind === 'deductible' ? 'deductible' : 'outOfPocket';
  const usage = usageOf(row);
  if (typeof usage === 'string')
    return <AppText>{usage === 'none' ? texts[kind].none : texts.notKnown}</AppText>;
  // The ring fills with what is spent, while the text inside it tells what is left. For 110 spent
  // of 2000, the share reads "05.50%"; for 2500 it reads "125.00%".
  const { limit, spent, left } = usage;
  return (
    <Card style={styles.card}>
      <LimitSentence kind={kind} row={row} share={share} />
      <Donut values={[spent]} limit={limit} label={`${formatPrice(left)} ${texts.remaining}`}>
        <AppText variant="amount">{formatPrice(left)}</AppText>
        <AppText variant="note">{texts.remaining}</AppText>
      </Donut>
      <View style={styles.amounts}>
        <Label inLine title={texts.limit} value={formatPrice(limit)} />
        <Label inLine title={texts.paid} value={formatPrice(spent)} />
        <AppText variant="note">{`${paidShare(usage)} ${texts.paid}`}</AppText>
      </View>
      {hasBar ? <SegmentBar values={[spent]} limit={limit} /> : null}
    </Card>
  );
}

const styles = StyleSheet.create({ card: { gap: 20 }, amounts: { gap: 8 } });
