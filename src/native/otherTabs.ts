/** A phone shows the app once. */
export const tellOtherTabs = (_memberWhoLeft: string) => {};
export const onLeftElsewhere = (_tell: (member: string) => void) => () => {};
