/** Routes load this file: one that other pages are made of can't be loaded by itself. */
export { default } from './ComingSoonPage';
