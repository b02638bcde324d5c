// What the page for failures shows of a plan that didn't open.
export { FailedStart } from './FailedStart';
