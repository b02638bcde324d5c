import type { TextInput } from 'react-native';

/** The page tells by itself which field comes next. */
export const joinFields = (_field: TextInput) => () => {};

const isOpen = (stop: HTMLElement) =>
  stop.checkVisibility() && !stop.matches('[readonly], [disabled], [aria-disabled=true]');

/** To the next field. After the last one, Enter presses the main button. */
export function goOnFrom(field: TextInput) {
  const own = field as unknown as HTMLElement;
  const around = own.closest('[aria-modal=true], [role=main]') ?? document.body;
  const stops = [...around.querySelectorAll<HTMLElement>('input, textarea, [data-main]')];
  const next = stops.slice(stops.indexOf(own) + 1).find(isOpen);
  if (next?.dataset.main) next.click();
  else next?.focus();
}

/** Without the focus, nobody knows where the next Tab leads. */
export const ownReturn: object = { blurOnSubmit: false };
export const staysOnReturn: object = ownReturn;
export const pressedByReturn: object = { dataSet: { main: 'true' } };
