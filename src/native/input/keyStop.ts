/** Where the Tab key stops in a group of choices. Phones find their own way among them. */
export const keyStop = (_isStop = true, _keys?: { choosesByPress?: boolean }): object => ({});
