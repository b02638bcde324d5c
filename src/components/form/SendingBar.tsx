import type { ReactNode } from 'react';
import { useTexts } from '@/member/texts';
import { AppButton } from '../buttons/AppButton';
import type { Press } from '../buttons/usePress';
import { MessageBanner } from '../feedback/MessageBanner';
import type { SendingState } from './useSending';

interface SendingProps {
  state: SendingState;
  words: { refused: string; unknown: string };
}

/** How the sending went, where nobody may claim that it did. */
export function SendingNotice({ state, words }: SendingProps) {
  if (state === 'refused') return <MessageBanner level="error">{words.refused}</MessageBanner>;
  return state === 'unknown' ? <MessageBanner level="warning">{words.unknown}</MessageBanner> : null;
}

interface SendingBarProps extends SendingProps {
  title: string;
  disabled?: boolean;
  onPress: Press;
  /** After no answer came. */
  onFindOut: Press;
  /** What to know before the press. */
  children?: ReactNode;
}

/** The foot of a form that `useSending` sends: how that went, and the button. */
export function SendingBar({ title, disabled, onPress, onFindOut, children, ...sending }: SendingBarProps) {
  const { tryAgain } = useTexts('general');
  return (
    <>
      <SendingNotice {...sending} />
      {children}
      {sending.state === 'unknown' ? (
        <AppButton title={tryAgain} onPress={onFindOut} />
      ) : (
        <AppButton title={title} busy={sending.state === 'sending'} disabled={disabled} onPress={onPress} />
      )}
    </>
  );
}
