/** Whether the Tab key stops at this choice of a group. Phones find their own way among them. */
export const keyStop = (_isStop = true, _keys?: { choosesByPress?: boolean }): object => ({});
