export const showsPdf = () => true;
