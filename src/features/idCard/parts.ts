// What the assistant's conversation borrows, so that the card looks the same everywhere.
export { lookOf, MemberCard } from './MemberCard';
export { Turning } from './Turning';
export { WalletButton } from './uses/WalletButton';
