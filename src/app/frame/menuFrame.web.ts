/** Browsers scroll sideways to what lies beside the page, such as the closed menu, unless it is cut off. */
export const menuFrame = { flex: 1, overflow: 'clip' } as object;
