import { useEffect, useEffectEvent, useState } from 'react';
import type { FileContent } from '@/native/files/files';
import { showPdf } from '@/native/files/shownPdf';

/** The address at which the viewer finds a document. The file exists as long as the page does. */
export function useShownPdf(content: FileContent, onFail: () => void) {
  const [file, setFile] = useState<string>();
  const fail = useEffectEvent(onFail);
  const { base64, address }: { base64?: string; text?: string; address?: string } = content;
  useEffect(() => {
    if (base64 === undefined && address === undefined) return;
    const showing = showPdf(address === undefined ? { base64: base64 ?? '' } : { address });
    let isOver = false;
    showing.then(
      shown => isOver || setFile(shown.address),
      () => isOver || fail(),
    );
    return () => {
      isOver = true;
      showing.then(
        shown => shown.forget(),
        () => {},
      );
    };
  }, [base64, address]);
  return file;
}
