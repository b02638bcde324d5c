import { useState } from 'react';
import { MessageBanner } from '@/components/MessageBanner';
import { useFrogWords } from './useFrogWords';

/** Stays until the member closes it. */
export function HealthNotice() {
  const words = useFrogWords();
  const [isOpen, setOpen] = useState(true);
  return isOpen ? (
    <MessageBanner title={words.noticeTitle} onClose={() => setOpen(false)}>
      {words.notice}
    </MessageBanner>
  ) : null;
}
