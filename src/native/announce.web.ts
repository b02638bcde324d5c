/** Screen readers say what changes in here. It is on the page from the first word on, and nobody sees it. */
function makeRegion() {
  const region = document.createElement('div');
  region.setAttribute('role', 'log');
  region.setAttribute('aria-live', 'polite');
  region.style.cssText =
    'position: absolute; width: 1px; height: 1px; overflow: hidden; clip-path: inset(50%)';
  document.body.append(region);
  return region;
}

let region: HTMLElement | undefined;

export function announce(words: string) {
  region ??= makeRegion();
  region.textContent = words;
}
