export { default } from '@/module/ComingSoonPage';
