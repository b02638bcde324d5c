/*
 * Lists the names of the plans a provider accepts, or a note if there are none to show.
 */
import { Card } from '@/components/cards/Card';
import { AppText } from '@/components/text/AppText';
import { Points } from '@/components/text/Points';
import { useTexts } from '@/member/texts';
import type { ProviderDetailsRecord } from '@/services/member/providerRecords';

/** The plans that the provider accepts. */
export function Plans({ provider }: { provider: ProviderDetailsRecord }) {
  const texts = useTexts('providerSearch');
  // The empty array makes `flatMap` drop an entry, so "Gold", undefined and "" leave just "Gold".
  // A list with only nameless plans therefore ends in the note, like a missing list.
  const names = (provider.acceptedPlanList ?? []).flatMap(({ planName }) => planName || []);
  if (!names.length) return <AppText variant="note">{texts.noPlans}</AppText>;
  return (
    <Card>
      <Points of={names} />
    </Card>
  );
}
