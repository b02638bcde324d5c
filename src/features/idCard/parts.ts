// Parts that other features share, so that the card looks the same everywhere.
export { CardWithoutPlan } from './CardWithoutPlan';
export { lookOf, MemberCard } from './MemberCard';
export { Turning } from './Turning';
export { WalletButton } from './uses/WalletButton';
