import { endingInSilence } from '@/native/files/silence';
import { onConnection } from '@/native/page/onConnection';
import { urlConfig } from './urlConfig';

const LOST = ['NETWORK_ERROR', 'CONNECTION_ERROR', 'TIMEOUT_ERROR'];
/** In milliseconds: a request that fails so soon after a lost one was lost as well. */
const JUST_NOW = 1000;
const LONGEST_SILENCE = 5000;
/** In milliseconds, before each check whether the connection is back. */
const PAUSES = [2000, 3000, 5000, 10_000, 20_000];

let isReached = true;
let lostAt = 0;
let answeredAt = 0;
let outAt = 0;
const waiting = new Set<() => void>();
let stopLooking: (() => void) | undefined;

/** Called when a request ends. If others were answered meanwhile, a timeout isn't the connection's fault. */
export function noteReach(problem: string | null | undefined, sentAt = 0) {
  if (problem === 'CANCEL_ERROR') return;
  const now = Date.now();
  isReached = !LOST.includes(problem ?? '') || (problem === 'TIMEOUT_ERROR' && answeredAt > sentAt);
  if (isReached && (problem === 'SERVER_ERROR' || problem === 'TIMEOUT_ERROR')) outAt = now;
  if (!isReached) lostAt = now;
  else if (problem !== 'TIMEOUT_ERROR') answeredAt = now;
  if (!isReached) return;
  stopLooking?.();
  for (const goOn of waiting) goOn();
}

/** Whether the request that has just failed got through: then the member's connection isn't to blame. */
export const wasPlanReached = () => isReached && Date.now() - lostAt >= JUST_NOW;

/** Whether the request that has just failed met a back end that is out of order. A retry may succeed. */
export const wasBackEndOut = () => Date.now() - outAt < JUST_NOW;

/** Browsers don't report when a silent connection works again, so this checks for it. */
function look() {
  let timer: ReturnType<typeof setTimeout>;
  let looks = 0;
  const lookLater = () => {
    timer = setTimeout(lookNow, PAUSES[Math.min(looks++, PAUSES.length - 1)]);
  };
  const lookNow = async () => {
    clearTimeout(timer);
    const { signal, finish } = endingInSilence(LONGEST_SILENCE);
    const isThere = await fetch(urlConfig.baseUrl, {
      method: 'HEAD',
      cache: 'no-store',
      mode: 'no-cors',
      signal,
    }).then(
      () => true,
      () => false,
    );
    finish();
    if (isThere) noteReach(null);
    else if (stopLooking === stop) lookLater();
  };
  const stopListening = onConnection(lookNow);
  const stop = () => {
    clearTimeout(timer);
    stopListening();
    stopLooking = undefined;
  };
  stopLooking = stop;
  lookLater();
}

/** Calls `tell` once, as soon as the plan can be reached. Returns a function that cancels this. */
export function whenReached(tell: () => void) {
  const giveUp = () => {
    waiting.delete(goOn);
    if (!waiting.size) stopLooking?.();
  };
  const goOn = () => {
    giveUp();
    tell();
  };
  if (isReached) {
    tell();
    return () => {};
  }
  waiting.add(goOn);
  if (!stopLooking) look();
  return giveUp;
}
