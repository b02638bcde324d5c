/** A phone shows the app once. */
export const tellOtherTabs = (_userId: string) => {};
export const onLeftElsewhere = (_tell: (userId: string) => void) => () => {};
