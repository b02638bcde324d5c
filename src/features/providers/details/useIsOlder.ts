import { useModule } from '@/navigation/useModule';

const OLDER = ['frog', 'navreimagined'];

/** Whether the page belongs to one of the generations between, which know less of a provider. */
export const useIsOlder = () => OLDER.includes(useModule().layout);
