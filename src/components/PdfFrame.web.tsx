/*
 * Shows a PDF or a marked-up text in the browser by handing it to an `iframe`.
 */
import type { PdfFrameProps } from './PdfFrame';

const style = { flex: 1, border: 0 } as const;

export function PdfFrame({ content, title }: PdfFrameProps) {
  // An empty `sandbox` applies every restriction, so scripts in the text don't run.
  if ('text' in content) return <iframe srcDoc={content.text} title={title} sandbox="" style={style} />;
  const source = 'base64' in content ? `data:application/pdf;base64,${content.base64}` : content.address;
  return <iframe src={source} title={title} referrerPolicy="no-referrer" style={style} />;
}
