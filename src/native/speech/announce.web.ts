export const saysChanges = true;

/** So long a screen reader may take until it comes to it. */
const KEPT = 10_000;

/**
 * Screen readers say what is added here, but pass over a region that comes with its words: it is there before the first.
 * Nobody sees it, and who looks for a text on the page doesn't find it twice.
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

/** For a sign-out: what is still in there was for one member alone. */
export const fallSilent = () => region.replaceChildren();
