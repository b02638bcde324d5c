import type { Page } from 'playwright-core';

/** Runs in the page: finds everything that somebody with large text can't read or reach. */
function findMisfits(): string[] {
  const misfits = new Set<string>();
  const width = document.documentElement.clientWidth;
  /** Where a line may be broken. In an address or a file name, any place is as good as another. */
  const GAPS = /\S*[@_/]\S+|\S+\.[a-z]{3,}|[\s\u00ad\u200b\u2013\u2014-]+/;
  /** In pixels: a line may end with an invisible space. */
  const BLANK = 9;
  const CONTROLS = 'a,button,input,textarea,[role=button],[role=link],[role=tab],[role=radio],[role=switch]';

  const isShown = (element: Element) =>
    element.checkVisibility({ opacityProperty: true, visibilityProperty: true }) &&
    !element.closest('[aria-hidden=true],script,style');
  const scrolls = (overflow: string) => overflow === 'auto' || overflow === 'scroll';
  const said = (text: string | null) => `"${text?.trim().slice(0, 60)}"`;

  function* boxesAround(element: Element) {
    for (let box = element.parentElement; box; box = box.parentElement)
      yield { box, edge: box.getBoundingClientRect(), style: getComputedStyle(box) };
  }

  const within = (text: Text, start = 0, end = text.length) => {
    const range = document.createRange();
    range.setStart(text, start);
    range.setEnd(text, end);
    return range;
  };
  const lines = (range: Range) =>
    new Set([...range.getClientRects()].map(({ top }) => Math.round(top / 8))).size;

  function findBroken(text: Text) {
    if (lines(within(text)) < 2) return;
    let end = 0;
    for (const word of text.data.split(GAPS).filter(Boolean)) {
      const start = text.data.indexOf(word, end);
      end = start + word.length;
      if (lines(within(text, start, end)) > 1) misfits.add(`breaks ${said(word)} in ${said(text.data)}`);
    }
  }

  /** A row that scrolls sideways needs a hint at its edge. Pages as wide as the row have arrows. */
  const hasHint = (row: Element, edge: DOMRect) =>
    [...row.querySelectorAll('*')].some(part => {
      const { left, right, width: wide } = part.getBoundingClientRect();
      const looksIn =
        (!part.firstElementChild || part.matches(CONTROLS)) &&
        left < edge.right - 8 &&
        right > edge.right + 8;
      return looksIn || (part !== row.firstElementChild && Math.abs(wide - edge.width) < 1);
    });

  function findCut(element: Element, { left, right, top, bottom }: DOMRect, name: string) {
    for (const { box, edge, style } of boxesAround(element)) {
      // Only for screen readers.
      if (edge.width < 3 || edge.height < 3) return;
      if (scrolls(style.overflowX) && box.scrollWidth > box.clientWidth + 1) {
        if (!hasHint(box, edge)) misfits.add(`hides ${name} beside a row`);
        return;
      }
      const isCutAside =
        style.overflowX !== 'visible' && (right > edge.right + BLANK || left < edge.left - 2);
      const isCutBelow =
        style.overflowY !== 'visible' &&
        !scrolls(style.overflowY) &&
        (bottom > edge.bottom + 5 || top < edge.top - 5);
      if (isCutAside || isCutBelow) return void misfits.add(`cuts ${name}`);
      if (scrolls(style.overflowY) || style.position === 'fixed') break;
    }
    if (right > width + BLANK || left < -1) misfits.add(`leaves ${name} outside`);
  }

  const frameOf = (element: Element) => {
    for (const { box, style } of boxesAround(element))
      if (scrolls(style.overflowY) || style.position === 'fixed' || style.position === 'absolute') return box;
    return null;
  };

  const drawn: { text: Text; frame: Element | null; rects: DOMRect[] }[] = [];
  const walker = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
  while (walker.nextNode()) {
    const text = walker.currentNode as Text;
    const element = text.parentElement;
    if (!element || !text.data.trim() || !isShown(element)) continue;
    const range = within(text);
    findBroken(text);
    findCut(element, range.getBoundingClientRect(), said(text.data));
    drawn.push({ text, frame: frameOf(element), rects: [...range.getClientRects()] });
  }

  const overlap = (a: DOMRect, b: DOMRect) =>
    Math.min(a.right, b.right) - Math.max(a.left, b.left) > 3 &&
    Math.min(a.bottom, b.bottom) - Math.max(a.top, b.top) > Math.min(a.height, b.height) / 3;
  for (const [place, one] of drawn.entries())
    for (const other of drawn.slice(place + 1))
      if (one.frame === other.frame && one.rects.some(a => other.rects.some(b => overlap(a, b))))
        misfits.add(`draws ${said(one.text.data)} over ${said(other.text.data)}`);

  for (const control of document.querySelectorAll(CONTROLS))
    if (isShown(control))
      findCut(control, control.getBoundingClientRect(), said(control.ariaLabel || control.textContent));
  return [...misfits];
}

/** What doesn't fit on the page: text that is cut off, broken or covered, and controls out of reach. */
export async function misfitsOn(page: Page) {
  // The compiler calls a helper of its own, which the page doesn't have.
  await page.evaluate('globalThis.__name = one => one');
  return page.evaluate(findMisfits);
}
