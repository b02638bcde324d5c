import { DropDownButton } from '@/components/form/DropDownButton';
import { useTexts } from '@/member/texts';
import { useAnswer } from '@/module/useAnswer';
import { composeCalls } from '../../slice/composeCalls';
import { messages } from '../../state';

interface ClaimFieldProps {
  plan: string | null;
  selected: string | null;
  onSelect: (claimNumber: string) => void;
}

/** The claim that a message is about, if it is about one. */
export function ClaimField({ plan, selected, onSelect }: ClaimFieldProps) {
  const texts = useTexts('messageCenter');
  const { partMissing } = useTexts('general');
  const { state, answer } = useAnswer(
    messages,
    composeCalls.getClaims,
    plan ? { plantype: plan } : undefined,
  );
  const claims = (answer?.data ?? []).map(({ claimId, facility }) => ({
    value: claimId,
    label: [facility, claimId].filter(Boolean).join(' · '),
  }));
  // A claim that was chosen elsewhere stays, also when it is not in the list.
  const isListed = !selected || claims.some(({ value }) => value === selected);
  const others = isListed ? [] : [{ value: selected, label: selected }];
  return (
    <DropDownButton
      title={texts.claimNumber}
      entries={[{ value: '', label: texts.noClaim }, ...others, ...claims]}
      selected={selected ?? ''}
      onSelect={({ value }) => onSelect(value)}
      busy={state === 'loading' && plan !== null}
      error={state === 'failed' ? partMissing : undefined}
    />
  );
}
