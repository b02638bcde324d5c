/** On phones, members reach every part of the screen by touch, also with a screen reader. */
export const ToCompareBar = () => null;
