export function onConnection(tell: () => void) {
  addEventListener('online', tell);
  return () => removeEventListener('online', tell);
}
