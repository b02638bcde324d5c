/** What makes the days of a month one stop for the keyboard: phones see to it themselves. */
export const dayKeys = (_day: Date, _isStop: boolean, _move: (to: Date) => void): object => ({});
