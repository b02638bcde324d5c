// What the assistant's conversation borrows, so that a claim looks the same everywhere.
export { Facts } from './details/Facts';
export { StatusMark } from './StatusMark';
