import { useState } from 'react';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { useFrogWords } from './useOlderWords';

/** A notice that stays until the member closes it. */
export function HealthNotice() {
  const words = useFrogWords();
  const [isOpen, setOpen] = useState(true);
  return isOpen ? (
    <MessageBanner title={words.noticeTitle} onClose={() => setOpen(false)}>
      {words.notice}
    </MessageBanner>
  ) : null;
}
