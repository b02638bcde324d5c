import type { ReactNode } from 'react';
import { useTexts } from '@/member/texts';
import { MessageBanner } from '../feedback/MessageBanner';

interface MissingNoticeProps {
  /** Says what is missing. */
  children: ReactNode;
  askAgain: () => unknown;
}

/** For a page that is useful even without something. Whoever requests that should retry: `useAnswer` does. */
export function MissingNotice({ children, askAgain }: MissingNoticeProps) {
  const { tryAgain } = useTexts('general');
  return (
    <MessageBanner level="warning" link={{ title: tryAgain, onPress: askAgain }}>
      {children}
    </MessageBanner>
  );
}
