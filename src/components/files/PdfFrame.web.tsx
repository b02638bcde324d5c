import type { PdfFrameProps } from './PdfFrame';

const style = { flex: 1, border: 0 } as const;

/** Asks the browser's reader for the page alone, and keeps the dark ground around the page out of sight. */
const picture = {
  options: '#toolbar=0&navpanes=0&view=FitH',
  style: { ...style, margin: '-4px -7px -7px' },
};

export function PdfFrame({ content, title, isPicture }: PdfFrameProps) {
  if ('text' in content) return <iframe srcDoc={content.text} title={title} sandbox="" style={style} />;
  const source = 'base64' in content ? `data:application/pdf;base64,${content.base64}` : content.address;
  return (
    <iframe
      src={isPicture ? source + picture.options : source}
      title={title}
      referrerPolicy="no-referrer"
      style={isPicture ? picture.style : style}
    />
  );
}
