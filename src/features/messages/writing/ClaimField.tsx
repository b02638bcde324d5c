import { LinkRow } from '@/components/buttons/LinkRow';
import type { Press } from '@/components/buttons/usePress';
import { RowCard } from '@/components/cards/Card';
import { useTexts } from '@/member/texts';
import { fill } from '@/texts/fill';

interface ClaimFieldProps {
  selected: string | null;
  onPress: Press;
}

/** Leads to the member's claims: a message may be about one of them. */
export function ClaimField({ selected, onPress }: ClaimFieldProps) {
  const texts = useTexts('messageCenter');
  const claim = selected ? fill(texts.claim, { number: selected }) : texts.noClaim;
  return (
    <RowCard>
      <LinkRow title={texts.claimNumber} note={claim} onPress={onPress} />
    </RowCard>
  );
}
