import type { ReactNode } from 'react';
import { useTexts } from '@/member/texts';
import { MessageBanner } from '../feedback/MessageBanner';
import { useAskAgain } from './useAskAgain';

interface MissingNoticeProps {
  /** Says what the page does without. */
  children: ReactNode;
  askAgain: () => unknown;
}

/** On a page that is of use without something that didn't come. Once the line is good again, it comes by itself. */
export function MissingNotice({ children, askAgain }: MissingNoticeProps) {
  const { tryAgain } = useTexts('general');
  useAskAgain('failed', askAgain);
  return (
    <MessageBanner level="warning" link={{ title: tryAgain, onPress: askAgain }}>
      {children}
    </MessageBanner>
  );
}
