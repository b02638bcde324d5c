import type { ReactNode } from 'react';
import { useTexts } from '@/member/texts';
import { MessageBanner } from '../feedback/MessageBanner';

interface MissingNoticeProps {
  /** Says what the page does without. */
  children: ReactNode;
  askAgain: () => unknown;
}

/** On a page that is of use without something that didn't come. Whoever asks for that goes on asking: `useAnswer` does. */
export function MissingNotice({ children, askAgain }: MissingNoticeProps) {
  const { tryAgain } = useTexts('general');
  return (
    <MessageBanner level="warning" link={{ title: tryAgain, onPress: askAgain }}>
      {children}
    </MessageBanner>
  );
}
