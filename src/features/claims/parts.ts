// Used by savings and the assistant's conversation, so that a status looks the same everywhere.
export { StatusMark } from './StatusMark';
export { statusCapitalize } from './status';
