import './roleKeys.web';

/**
 * Where the Tab key stops in a group of choices: at one of them, from which the arrows lead on. They choose as they go,
 * unless a choice does more than that, such as closing the list.
 */
export const keyStop = (isStop = true, { choosesByPress = false } = {}): object => ({
  tabIndex: isStop ? 0 : -1,
  dataSet: choosesByPress ? { choosesByPress } : undefined,
});
