import { AppState } from 'react-native';

/** In milliseconds: after it was switched on, a connection takes a moment. */
const MOMENT = 2000;

/** Reports a possible new connection. Phones only say that the member is back, perhaps from settings. */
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
