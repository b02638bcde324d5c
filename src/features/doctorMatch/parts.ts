// For comparisons, which also show the member's wishes.
export { useJudge } from './results/useJudge';
export { WishList } from './WishList';
