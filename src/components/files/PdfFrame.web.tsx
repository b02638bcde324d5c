import type { PdfFrameProps } from './PdfFrame';
import { useShownPdf } from './useShownPdf';

const style = { flex: 1, border: 0 } as const;

/** The page gets the room that small pictures of all pages would take. */
const WIDE = '#navpanes=0';

/** Asks the browser's reader for the page alone, and keeps the dark ground around the page out of sight. */
const picture = {
  options: '#toolbar=0&navpanes=0&view=FitH',
  style: { ...style, margin: '-4px -7px -7px' },
};

export function PdfFrame({ content, title, isPicture, onFail }: PdfFrameProps) {
  const address = useShownPdf(content, onFail);
  if ('text' in content) return <iframe srcDoc={content.text} title={title} sandbox="" style={style} />;
  if (!address) return null;
  return (
    <iframe
      src={address + (isPicture ? picture.options : WIDE)}
      title={title}
      style={isPicture ? picture.style : style}
    />
  );
}
