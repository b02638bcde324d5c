/** A focusable element, identified by its name, because the page may be drawn anew. */
export interface Place {
  name: string;
  position: number;
}

const nameOf = (element: Element) => element.ariaLabel ?? element.textContent ?? '';

export const stopsIn = (main: HTMLElement) => [
  ...main.querySelectorAll<HTMLElement>('[tabindex="0"], button, input, textarea'),
];

export const placeOf = (main: HTMLElement, stop: HTMLElement): Place => ({
  name: nameOf(stop),
  position: stopsIn(main).indexOf(stop),
});

const FIELDS = 'input, textarea, [role=radio], [role=checkbox], [role=combobox]';

/** Whether it is a form's main button. Members who return to that want to change something further up. */
export function endsForm(main: HTMLElement, stop: HTMLElement) {
  const stops = stopsIn(main);
  const after = stops.slice(stops.indexOf(stop));
  return (
    stop.dataset.main === 'true' &&
    after.every(({ role }) => role === 'button') &&
    stops.some(other => other.matches(FIELDS))
  );
}

export function findPlace(main: HTMLElement, { name, position }: Place) {
  const stops = stopsIn(main);
  const same = stops[position];
  // An unread item loses that part of its name once it is read.
  const isSame = same && (nameOf(same) === name || name.endsWith(`, ${nameOf(same)}`));
  return isSame ? same : stops.find(stop => nameOf(stop) === name);
}
