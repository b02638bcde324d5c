export { NotYet as default } from '../NotYet';
