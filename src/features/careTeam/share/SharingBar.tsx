/*
 * Shows how sending went and offers the next step that fits. After a refusal the usual button
 * stays, so the member can send again.
 */
import { AppButton } from '@/components/buttons/AppButton';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import type { SendingState } from '@/components/form/useSending';
import { useTexts } from '@/member/texts';

interface SharingProps {
  state: SendingState;
  words: { refused: string; unknown: string };
}

/** How the sending went, where nobody may claim that it did. */
export function SharingNotice({ state, words }: SharingProps) {
  if (state === 'refused') return <MessageBanner level="error">{words.refused}</MessageBanner>;
  // The other states show nothing here, success included.
  return state === 'unknown' ? <MessageBanner level="warning">{words.unknown}</MessageBanner> : null;
}

interface SharingBarProps extends SharingProps {
  title: string;
  disabled?: boolean;
  onPress: () => void;
  onFindOut: () => Promise<void>;
}

/** The bottom of a form about somebody who may see the plan. */
export function SharingBar({ title, disabled, onPress, onFindOut, ...sharing }: SharingBarProps) {
  const { tryAgain } = useTexts('general');
  // While the outcome is unknown, the button that sends is replaced by one that calls onFindOut,
  // because a second press could repeat a change that did arrive.
  return (
    <>
      <SharingNotice {...sharing} />
      {sharing.state === 'unknown' ? (
        <AppButton title={tryAgain} onPress={onFindOut} />
      ) : (
        <AppButton title={title} busy={sharing.state === 'sending'} disabled={disabled} onPress={onPress} />
      )}
    </>
  );
}
