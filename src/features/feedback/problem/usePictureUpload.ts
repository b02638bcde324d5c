import { useEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { getDashboardConfig } from '@/member/plan/memberInfo';
import { inTime } from '@/native/inTime';
import type { AcceptedPicture } from '@/services/member/feedback';
import { ask } from '@/slices/flowMiddleware';
import { feedback } from '../state';

const PATIENCE = 20_000;

/**
 * Uploads the screenshot together with the report and never earlier, so that nothing is sent if the member gives up.
 * `send` resolves to the back end's record of it. If the upload takes too long, the report is sent without it.
 */
export function usePictureUpload(picture?: string) {
  const store = useStore<object>();
  const [isAwaited, setAwaited] = useState(false);
  const [progress, setProgress] = useState(0);
  /** Kept for when the report has to be sent again. */
  const stored = useRef<AcceptedPicture>(undefined);
  const upload = useRef<AbortController>(undefined);
  useEffect(() => () => upload.current?.abort(), []);

  async function ship(content: string) {
    const { partyId = '' } = getDashboardConfig(store.getState()) ?? {};
    const fileName = `MBS_FeedBack_${partyId}_${Math.round(Date.now() / 1000)}`;
    const request = feedback.actions.actionFeedbackAddAttachmentRequest({
      content,
      fileName,
      fileType: 'png',
    });
    upload.current = new AbortController();
    const outcome = await ask(store, request, {
      signal: upload.current.signal,
      onProgress: setProgress,
    });
    const data = outcome.ended === 'succeeded' ? outcome.answer?.data : undefined;
    return data?.status === 'ACCEPTED' ? data : undefined;
  }

  async function send() {
    if (!picture || stored.current) return stored.current;
    setAwaited(true);
    setProgress(0);
    const shipped = ship(picture.slice(picture.indexOf(',') + 1));
    stored.current = await inTime(shipped, new Error('The picture is late'), PATIENCE).catch(() => undefined);
    if (!stored.current) upload.current?.abort();
    setAwaited(false);
    return stored.current;
  }
  return { send, isAwaited, progress: isAwaited ? progress : 0 };
}
