let shown = `${location.pathname}${location.search}`;

export function showAddress(address: string) {
  shown = address;
  history.replaceState(history.state, '', address);
}

/** After a step through the browser's history, until that opens another page. */
export const keepAddress = () => showAddress(shown);
