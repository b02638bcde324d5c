import './roleKeys.web';

/**
 * The Tab key stops at only one choice of a group, and the arrow keys move on from there. They also select,
 * unless selecting does something more, such as closing the list.
 */
export const keyStop = (isStop = true, { choosesByPress = false } = {}): object => ({
  tabIndex: isStop ? 0 : -1,
  dataSet: choosesByPress ? { choosesByPress } : undefined,
});
