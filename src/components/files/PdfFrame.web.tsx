import type { PdfFrameProps } from './PdfFrame';
import { useShownPdf } from './useShownPdf';

const style = { flex: 1, border: 0 } as const;

/** Hides the thumbnails of the pages, to leave more room for the document. */
const WIDE = '#navpanes=0';

/** Makes the browser's viewer show only the page, and hides the dark background around it. */
const picture = {
  options: '#toolbar=0&navpanes=0&view=FitH',
  style: { ...style, margin: '-4px -7px -7px' },
};

/** Until the viewer has drawn the page, its background is black, so it fades in over the card's. */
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
