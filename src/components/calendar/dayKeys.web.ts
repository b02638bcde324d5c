import { addDays } from 'date-fns/addDays';
import { addMonths } from 'date-fns/addMonths';
import { keyStop } from '@/native/input/keyStop';

const moves: Record<string, (day: Date) => Date> = {
  ArrowLeft: day => addDays(day, -1),
  ArrowRight: day => addDays(day, 1),
  ArrowUp: day => addDays(day, -7),
  ArrowDown: day => addDays(day, 7),
  PageUp: day => addMonths(day, -1),
  PageDown: day => addMonths(day, 1),
};

/** The Tab key stops at one day of the month, and the arrow keys move on from there. */
export const dayKeys = (day: Date, isStop: boolean, move: (to: Date) => void): object => ({
  ...keyStop(isStop),
  onKeyDown: (event: KeyboardEvent) => {
    const moved = moves[event.key]?.(day);
    if (!moved) return;
    event.preventDefault();
    move(moved);
  },
});
