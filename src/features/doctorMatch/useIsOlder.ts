import { useModule } from '@/navigation/useModule';

/** The older generation has no comparison and no mental health doctors. Only links open it. */
export const useIsOlder = () => useModule().layout === 'frog';
