import { useEffect, useEffectEvent } from 'react';
import { useModule } from '@/navigation/useModule';
import { useChat } from '../conversation/useChat';

const ASKED = 'asked';

/** Asks what the member has pressed on another page, once the assistant is ready. */
export function useFirstQuestion(question: string | undefined, isReady: boolean) {
  const { kept } = useModule();
  const { onQuickReply } = useChat();
  const ask = useEffectEvent(() => {
    if (!question || kept.has(ASKED)) return;
    kept.set(ASKED, true);
    void onQuickReply({ value: question });
  });
  useEffect(() => {
    if (isReady) ask();
  }, [isReady]);
}
