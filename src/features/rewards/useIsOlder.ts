import { useModule } from '@/navigation/useModule';

/** True for older plans. They have the same pages with a few differences, mainly in logging. */
export const useIsOlder = () => useModule().layout === 'newrewards';
