const style = document.createElement('style');
// The drawer slides and dims on its own account, whatever the member's device asks for.
style.textContent =
  '@media (prefers-reduced-motion: reduce) { * { transition-duration: 0.01ms !important } }';
document.head.append(style);

/** Browsers scroll sideways to what lies beside the page, such as the closed menu, unless it is cut off. */
export const menuFrame = { flex: 1, overflow: 'clip' } as object;

export const unmovedMenu = {};
