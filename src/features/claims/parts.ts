// What savings and the assistant's conversation borrow, so that a claim and its status look the same everywhere.
export { Facts } from './details/Facts';
export { StatusMark } from './StatusMark';
export { statusCapitalize } from './status';
