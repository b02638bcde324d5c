import { useModule } from '@/navigation/useModule';

/** The generation before compares nobody and knows no doctors for mental health. Links alone lead there. */
export const useIsOlder = () => useModule().layout === 'frog';
