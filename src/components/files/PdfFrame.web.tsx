import { useEffect, useEffectEvent, useState } from 'react';
import { bytesOf } from '@/native/bytesOf';
import type { FileContent } from '@/native/files';
import type { PdfFrameProps } from './PdfFrame';

const style = { flex: 1, border: 0 } as const;

/** The page gets the room that small pictures of all pages would take. */
const WIDE = '#navpanes=0';

/** Asks the browser's reader for the page alone, and keeps the dark ground around the page out of sight. */
const picture = {
  options: '#toolbar=0&navpanes=0&view=FitH',
  style: { ...style, margin: '-4px -7px -7px' },
};

function fileOf(base64: string) {
  try {
    return URL.createObjectURL(new Blob([bytesOf(base64)], { type: 'application/pdf' }));
  } catch {
    // Not base64.
    return undefined;
  }
}

/** Where the browser finds the document. It gets a file, as it shows nothing for an address of megabytes. */
function useAddress(content: FileContent, onFail: () => void) {
  const base64 = 'base64' in content ? content.base64 : undefined;
  const [file, setFile] = useState<string>();
  const fail = useEffectEvent(onFail);
  useEffect(() => {
    if (base64 === undefined) return;
    const made = fileOf(base64);
    if (!made) return fail();
    setFile(made);
    return () => URL.revokeObjectURL(made);
  }, [base64]);
  return 'address' in content ? content.address : file;
}

export function PdfFrame({ content, title, isPicture, onFail }: PdfFrameProps) {
  const address = useAddress(content, onFail);
  if ('text' in content) return <iframe srcDoc={content.text} title={title} sandbox="" style={style} />;
  if (!address) return null;
  return (
    <iframe
      src={address + (isPicture ? picture.options : WIDE)}
      title={title}
      referrerPolicy="no-referrer"
      style={isPicture ? picture.style : style}
    />
  );
}
