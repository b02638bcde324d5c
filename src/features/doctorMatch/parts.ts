// Doctors are compared by what the member asked for, too.
export { useJudge } from './results/useJudge';
export { WishList } from './WishList';
