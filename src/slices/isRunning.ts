import { registeredSlices } from './registry';

/** Whether a request of this type is in flight, so that nobody needs to send it again. */
export function isRunning(root: object, { type }: { type: string }): boolean {
  for (const { calls, typeOf, read } of registeredSlices().values())
    for (const { request, keys } of Object.values(calls))
      if (keys[0] && typeOf(request) === type && read(root)[keys[0]]) return true;
  return false;
}
