// Shown on the error page if a plan couldn't be opened.
export { FailedStart } from './FailedStart';
