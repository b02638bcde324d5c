import { LinkRow } from '@/components/buttons/LinkRow';
import type { Press } from '@/components/buttons/usePress';
import { RowCard } from '@/components/cards/Card';
import { formatDate } from '@/format/formatDate';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { useAnswer } from '@/module/useAnswer';
import { fill } from '@/texts/fill';
import { composeCalls } from '../calls/composeCalls';
import { messages } from '../state';

interface ClaimFieldProps {
  selected: string | null;
  /** The plan that the claims belong to. */
  plan: string | null;
  onPress: Press;
}

/** Opens the member's claims, so that they can choose the one that the message is about. */
export function ClaimField({ selected, plan, onPress }: ClaimFieldProps) {
  const texts = useTexts('messageCenter');
  const language = useLanguage();
  const question = selected ? { plantype: plan } : undefined;
  const { answer } = useAnswer(messages, composeCalls.getClaims, question, { takesHeld: true });
  const { facility, service } = answer?.data?.find(({ claimId }) => claimId === selected) ?? {};
  const known =
    facility && [facility, formatDate(service, 'medium', { language })].filter(Boolean).join(', ');
  const claim = selected ? known || fill(texts.claim, { number: selected }) : texts.noClaim;
  return (
    <RowCard>
      <LinkRow title={texts.claimNumber} note={claim} onPress={onPress} />
    </RowCard>
  );
}
