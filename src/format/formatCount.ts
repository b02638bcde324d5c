/** "5,026", in both languages. */
export const formatCount = (count: number) => count.toLocaleString('en-US');
