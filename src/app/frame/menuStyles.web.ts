const style = document.createElement('style');
// The drawer is animated even if the member's device asks for less motion.
style.textContent =
  '@media (prefers-reduced-motion: reduce) { * { transition-duration: 0.01ms !important } }';
document.head.append(style);

/** Browsers would scroll sideways to what is beside the page, such as the closed menu, without `clip`. */
export const menuFrame = { flex: 1, overflow: 'clip' } as object;

export const unmovedMenu = {};
