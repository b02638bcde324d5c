import { useEffect, useEffectEvent, useState } from 'react';
import { ErrorMessage } from '@/components/form/ErrorMessage';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import type { useMessageFiles } from './useMessageFiles';

type Files = Pick<ReturnType<typeof useMessageFiles>, 'isUploading' | 'hasFailed'>;

/**
 * Continues once the letter's files have been uploaded. This is cancelled if an upload fails, or if the member changes
 * the text. Show the `note` next to the button: it says why nothing is happening yet.
 */
export function useFilesFirst({ isUploading, hasFailed }: Files, words: string, next: () => unknown) {
  const { filesFirst, waitForFiles } = useTexts('messageCenter');
  const [waiting, setWaiting] = useState<string>();
  const goOn = useEffectEvent(next);
  const isWaiting = waiting === words;
  useEffect(() => {
    if (!isWaiting || (isUploading && !hasFailed)) return;
    setWaiting(undefined);
    if (!hasFailed) void goOn();
  }, [isWaiting, isUploading, hasFailed]);
  return {
    isWaiting,
    begin: () => setWaiting(words),
    note: hasFailed ? (
      <ErrorMessage>{waitForFiles}</ErrorMessage>
    ) : isWaiting && isUploading ? (
      <AppText variant="note" role="status">
        {filesFirst}
      </AppText>
    ) : null,
  };
}
