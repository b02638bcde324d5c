import { pause } from '@/native/pause';

/** In milliseconds: after this much work the page gets a turn. Less than a frame. */
const PORTION = 8;
/** Below this depth, the remaining parts are small. */
const DEPTH = 5;

function* piecesOf(value: unknown, depth = DEPTH): Generator<string> {
  if (depth === 0 || typeof value !== 'object' || value === null)
    return yield JSON.stringify(value) ?? 'null';
  const isList = Array.isArray(value);
  let mark = isList ? '[' : '{';
  for (const [key, part] of Object.entries(value)) {
    if (part === undefined && !isList) continue;
    yield isList ? mark : `${mark}${JSON.stringify(key)}:`;
    yield* piecesOf(part, depth - 1);
    mark = ',';
  }
  yield `${mark === ',' ? '' : mark}${isList ? ']' : '}'}`;
}

/** Like `JSON.stringify` for plain values, but without blocking the page: a plan's benefits are large. */
export async function jsonInPortions(value: unknown): Promise<string> {
  const pieces: string[] = [];
  let began = performance.now();
  for (const piece of piecesOf(value)) {
    pieces.push(piece);
    if (performance.now() - began < PORTION) continue;
    await pause();
    began = performance.now();
  }
  return pieces.join('');
}
