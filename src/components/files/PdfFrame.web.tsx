import { useEffect, useEffectEvent, useRef } from 'react';
import { useTexts } from '@/member/texts';
import { readFile } from '@/native/files/readFile.web';
import { fill } from '@/texts/fill';
import { colors } from '@/themes/colors';
import type { PdfFrameProps } from './PdfFrame';

const frame = { flex: 1, border: 0, position: 'relative' } as const;
const pages = { position: 'absolute', inset: 0, overflow: 'auto', background: colors.neutral200 } as const;
const picture = { ...pages, overflow: 'hidden' } as const;

/** Draws the pages itself: browsers on phones have no viewer, or show only the first page in a frame. */
export function PdfFrame({ content, title, isPicture, onPage, onFail }: PdfFrameProps) {
  const box = useRef<HTMLDivElement>(null);
  const { pageOf } = useTexts('pages');
  const nameOfPage = useEffectEvent((page: number, pages: number) => fill(pageOf, { page, pages }));
  const turn = useEffectEvent(onPage);
  const fail = useEffectEvent(onFail);
  const { base64, address, text }: { base64?: string; address?: string; text?: string } = content;
  useEffect(() => {
    const container = box.current;
    if (!container) return;
    const end = new AbortController();
    const file = readFile(address === undefined ? { base64: base64 ?? '' } : { address }, 'application/pdf');
    // Loads at the same time as the code that uses it.
    const port = new Worker(new URL('./pdfWorker.web', window.location.href));
    end.signal.addEventListener('abort', () => port.terminate());
    const isLost = new Promise<never>((_drawn, reject) => port.addEventListener('error', reject));
    const draw = async () => {
      const [{ drawPdf }, pdf] = await Promise.all([import('./drawPdf.web'), file]);
      await drawPdf(pdf, { container, port, isPicture, nameOfPage, onPage: turn, signal: end.signal });
    };
    Promise.race([draw(), isLost]).catch(() => end.signal.aborted || fail());
    return () => end.abort();
  }, [base64, address, isPicture]);
  if (text !== undefined) return <iframe srcDoc={text} title={title} sandbox="" style={frame} />;
  return (
    <div style={frame}>
      <div
        ref={box}
        role="document"
        aria-label={title}
        tabIndex={isPicture ? undefined : 0}
        style={isPicture ? picture : pages}
      >
        <div className="pdfViewer" />
      </div>
    </div>
  );
}
