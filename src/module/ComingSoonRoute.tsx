// The start loads this page by itself, so no other page may be made of this file.
export { default } from './ComingSoonPage';
