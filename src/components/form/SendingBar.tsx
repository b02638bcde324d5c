import type { ReactNode } from 'react';
import { useTexts } from '@/member/texts';
import { fill } from '@/texts/fill';
import { AppButton } from '../buttons/AppButton';
import type { Press } from '../buttons/usePress';
import { MessageBanner } from '../feedback/MessageBanner';
import { AppText } from '../text/AppText';
import type { SendingState } from './useSending';

interface SendingProps {
  state: SendingState;
  words: { refused: string; unknown: string };
}

/** How the sending ended, unless it succeeded. */
export function SendingNotice({ state, words }: SendingProps) {
  if (state === 'refused') return <MessageBanner level="error">{words.refused}</MessageBanner>;
  return state === 'unknown' ? <MessageBanner level="warning">{words.unknown}</MessageBanner> : null;
}

/** The progress of an upload, from 0 to 1. Nothing is shown for one that takes no time. */
export function SendingShare({ progress }: { progress: number }) {
  const { uploading } = useTexts('general');
  if (progress <= 0 || progress >= 1) return null;
  return <AppText variant="note">{fill(uploading, { share: Math.floor(progress * 100) })}</AppText>;
}

interface SendingBarProps extends SendingProps {
  title: string;
  disabled?: boolean;
  onPress: Press;
  /** If there are files to upload. */
  progress?: number;
  /** For when no answer came. */
  onFindOut: Press;
  /** What to know before pressing the button. */
  children?: ReactNode;
}

/** The end of a form that `useSending` sends: how that went, and the button. */
export function SendingBar(props: SendingBarProps) {
  const { title, disabled, progress = 0, onPress, onFindOut, children, ...sending } = props;
  const { tryAgain } = useTexts('general');
  return (
    <>
      <SendingNotice {...sending} />
      {children}
      <SendingShare progress={progress} />
      {sending.state === 'unknown' ? (
        <AppButton title={tryAgain} onPress={onFindOut} />
      ) : (
        <AppButton title={title} busy={sending.state === 'sending'} disabled={disabled} onPress={onPress} />
      )}
    </>
  );
}
