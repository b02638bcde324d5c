import { useModule } from '@/navigation/useModule';
import { sendEvent } from '@/services/analytics';

/** What is done with a conversation counts in its folder in another way than on its own page. */
export function useFolderEvents() {
  const isInFolder = useModule().screen === 'messageHome';
  return {
    isInFolder,
    /** Only folders count these. */
    count(event: string, about = {}) {
      if (isInFolder) sendEvent(event, about);
    },
  };
}
