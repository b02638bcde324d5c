/*
 * Adds one style element to the page's head as soon as the module is imported, so its rules cover
 * the whole document and nothing has to be called. The theme's colours are written into the text
 * once, at that moment.
 */
import { colors } from '@/themes/colors';

const style = document.createElement('style');
// Suggestions get a negative offset, which draws the ring inside the row, where neighbouring rows
// can't cover it.
style.textContent = `
:focus-visible:not(input, textarea) { outline: 3px solid ${colors.core1Medium}; outline-offset: 2px }
h1:focus { outline: none !important }
/* What a mouse would press. Any style of its own counts more. */
@media (hover: hover) { :where(button, [role=button], [role=link], [role=tab]):where(:hover) { opacity: 0.85 } }
/* Where the arrows are among suggestions, while the field keeps the focus. */
[role=option][aria-selected=true] { outline: 3px solid ${colors.core1Medium}; outline-offset: -3px }
/* Pictures are backgrounds here, which browsers leave out on paper: the ID card would be an empty frame. */
[style*=background-image] { print-color-adjust: exact }
/* Who has chosen colours of their own sees icons in them too. */
@media (forced-colors: active) {
  svg [stroke]:not([stroke=none]) { stroke: CanvasText }
  svg [stroke][fill]:not([fill=none]) { fill: CanvasText }
  /* What is left in a chart. */
  svg [fill='${colors.accumulatorsBarChart.backgroundPrimary}'] { fill: Canvas; stroke: CanvasText }
  :focus-visible { outline-color: Highlight !important }
}`;
document.head.append(style);
