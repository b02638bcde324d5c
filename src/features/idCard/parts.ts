// Parts that other features share, so that the card looks the same everywhere.
export { CardWaiting } from './CardWaiting';
export { CardWithoutPlan } from './CardWithoutPlan';
export { lookOf, MemberCard } from './MemberCard';
export { Turning } from './Turning';
export { useCards } from './useCards';
export { WalletButton } from './uses/WalletButton';
