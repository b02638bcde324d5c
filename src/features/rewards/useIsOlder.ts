import { useModule } from '@/navigation/useModule';

/** Older plans have the same pages, with a few ways of their own, above all in what is told about presses. */
export const useIsOlder = () => useModule().layout === 'newrewards';
