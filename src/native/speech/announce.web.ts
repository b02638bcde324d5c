export const saysChanges = true;

/** In milliseconds: how long a screen reader may take to get to it. */
const KEPT = 10_000;

/**
 * Screen readers read what is added to a live region, but ignore one that appears with its text, so it exists
 * from the start. It is invisible, and searches of the page don't find its text a second time.
 */
function makeRegion() {
  const place = document.createElement('div');
  place.style.cssText =
    'position: absolute; width: 1px; height: 1px; overflow: hidden; clip-path: inset(50%)';
  const region = document.createElement('div');
  region.setAttribute('role', 'log');
  region.setAttribute('aria-live', 'polite');
  place.attachShadow({ mode: 'closed' }).append(region);
  document.body.append(place);
  return region;
}

const region = makeRegion();

export function announce(words: string) {
  const line = document.createElement('p');
  line.textContent = words;
  region.append(line);
  setTimeout(() => line.remove(), KEPT);
}

/** For a sign-out: what is left in it was meant for one member only. */
export const fallSilent = () => region.replaceChildren();
