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

/** Until the reader has drawn the page, its own ground is black: the card's shows instead. */
function appear(frame: HTMLIFrameElement | null) {
  frame?.animate([{ opacity: 0 }, { opacity: 0, offset: 0.7 }, { opacity: 1 }], 700);
}

export function PdfFrame({ content, title, isPicture, onFail }: PdfFrameProps) {
  const address = useShownPdf(content, onFail);
  if ('text' in content) return <iframe srcDoc={content.text} title={title} sandbox="" style={style} />;
  if (!address) return null;
  return (
    <iframe
      ref={isPicture ? appear : undefined}
      src={address + (isPicture ? picture.options : WIDE)}
      title={title}
      style={isPicture ? picture.style : style}
    />
  );
}
