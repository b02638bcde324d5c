/** Makes the days of a month one stop for the Tab key. Phones need nothing for that. */
export const dayKeys = (_day: Date, _isStop: boolean, _move: (to: Date) => void): object => ({});
