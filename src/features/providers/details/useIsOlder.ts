import { useModule } from '@/navigation/useModule';

const OLDER = ['frog', 'navreimagined'];

/** Whether the page belongs to one of the older generations, which have less data about a provider. */
export const useIsOlder = () => OLDER.includes(useModule().layout);
