// Imported first, because its listener expands the page that those below measure.
import '@/native/page/useIsPrinting';

const PRINTED = 'printed';
const ROW = 'printed-row';

/**
 * Browsers don't print coloured backgrounds, on which white text was readable.
 *
 * Lists position each row at a fixed height, which is wrong once the rows expand. Far below them, a list has
 * an empty marker, which would add hundreds of blank pages.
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
 * Paper doesn't scroll: what scrolls on the screen, and everything around it, becomes as long as its text.
 * What is side by side, such as a list of letters and the open one, is printed one after the other.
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
