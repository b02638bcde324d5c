import type { TextInputInstance } from 'react-native';

/** Browsers can read the order of the fields from the page. */
export const joinFields = (_field: TextInputInstance) => () => {};

const isOpen = (stop: HTMLElement) =>
  stop.checkVisibility() && !stop.matches('[readonly], [disabled], [aria-disabled=true]');

/** Moves to the next field. After the last one, Enter presses the main button. */
export function goOnFrom(field: TextInputInstance) {
  const own = field as unknown as HTMLElement;
  const around = own.closest('[aria-modal=true], [role=main]') ?? document.body;
  const stops = [...around.querySelectorAll<HTMLElement>('input, textarea, [data-main]')];
  const next = stops.slice(stops.indexOf(own) + 1).find(isOpen);
  if (next?.dataset.main) next.click();
  else next?.focus();
}

/** If the field lost the focus, the next Tab would start from nowhere. */
export const ownReturn: object = { blurOnSubmit: false };
export const staysOnReturn: object = ownReturn;
export const pressedByReturn: object = { dataSet: { main: 'true' } };
