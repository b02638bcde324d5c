import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { getDashboardConfig } from '@/member/memberInfo';
import { inTime } from '@/native/inTime';
import type { AcceptedPicture } from '@/services/member/feedback';
import { ask } from '@/slices/flowMiddleware';
import { feedback } from '../state';

const PATIENCE = 10_000;

/**
 * The picture goes ahead while the member writes. Gives what the back end made of it: a report waits for that a little,
 * and then goes without.
 */
export function usePictureUpload(picture?: string) {
  const store = useStore<object>();
  const [isAwaited, setAwaited] = useState(false);
  const [isLost, setLost] = useState(false);
  const upload = useRef<Promise<AcceptedPicture | undefined>>(undefined);

  const send = useEffectEvent(async (content: string, signal: AbortSignal) => {
    const { partyId = '' } = getDashboardConfig(store.getState()) ?? {};
    const fileName = `MBS_FeedBack_${partyId}_${Math.round(Date.now() / 1000)}`;
    const request = feedback.actions.actionFeedbackAddAttachmentRequest({
      content,
      fileName,
      fileType: 'png',
    });
    const outcome = await ask(store, request, { signal });
    const { data } = outcome.ended === 'succeeded' ? (outcome.answer as { data?: AcceptedPicture }) : {};
    return data?.status === 'ACCEPTED' ? data : undefined;
  });
  useEffect(() => {
    if (!picture) return;
    const left = new AbortController();
    setLost(false);
    upload.current = send(picture.slice(picture.indexOf(',') + 1), left.signal);
    void upload.current.then(stored => setLost(!stored));
    return () => left.abort();
  }, [picture]);

  return {
    /** The report waits for it. */
    isAwaited,
    /** It can't be sent: the words go alone. */
    isLost,
    async stored() {
      if (!upload.current) return undefined;
      setAwaited(true);
      const late = new Error('The picture is late');
      const picture = await inTime(upload.current, late, PATIENCE).catch(() => undefined);
      setAwaited(false);
      return picture;
    },
  };
}
