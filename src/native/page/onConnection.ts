import { AppState } from 'react-native';

/** It takes a moment after the member has switched it on. */
const MOMENT = 2000;

/** Tells when there may be a connection again. Phones say only that the member is back, perhaps from its switch. */
export function onConnection(tell: () => void) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const app = AppState.addEventListener('change', state => {
    clearTimeout(timer);
    if (state === 'active') timer = setTimeout(tell, MOMENT);
  });
  return () => {
    clearTimeout(timer);
    app.remove();
  };
}
