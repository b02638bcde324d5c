// Before the listeners below: they measure what it unfolds.
import '@/native/page/useIsPrinting';

const PRINTED = 'printed';
const ROW = 'printed-row';

/**
 * Browsers leave out coloured grounds, on which white words stood.
 *
 * A list puts each row at a height of its own, which no longer holds once the rows unfold. Far below them it has an empty
 * mark, which would add hundreds of empty sheets.
 */
const style = document.createElement('style');
style.textContent = `@media print {
  .${PRINTED} {
    position: relative !important; inset: auto !important; flex: none !important; transform: none !important;
    width: 100% !important; height: auto !important; max-height: none !important; overflow: visible !important;
  }
  .${ROW} { flex-wrap: wrap !important }
  [role=navigation] { display: none !important }
  [role=main] [dir=auto] { color: black !important }
  [data-list-row] { position: static !important; width: 100% !important }
  :has(> [data-list-row]) { height: auto !important; margin-top: 0 !important }
  :has(> * > [data-list-row]) > :empty { display: none !important }
}`;
document.head.append(style);

const scrolls = (element: Element) =>
  element.clientHeight > 0 && /auto|scroll/.test(getComputedStyle(element).overflowY);

/**
 * Paper doesn't scroll: what does on the screen, and all that it stands in, becomes as long as its text. What stands side
 * by side there, such as the letters and the open one, comes one after the other.
 */
addEventListener('beforeprint', () => {
  for (const element of document.querySelectorAll('[role=main] *'))
    if (scrolls(element))
      for (let frame: Element | null = element; frame; frame = frame.parentElement)
        frame.classList.add(PRINTED, ...(getComputedStyle(frame).flexDirection === 'row' ? [ROW] : []));
});
addEventListener('afterprint', () => {
  for (const element of document.querySelectorAll(`.${PRINTED}`)) element.classList.remove(PRINTED, ROW);
});
