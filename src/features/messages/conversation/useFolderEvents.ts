import { useModule } from '@/navigation/useModule';
import { sendEvent } from '@/services/analytics';

/** Actions on a conversation have different events in its folder and on its own page. */
export function useFolderEvents() {
  const isInFolder = useModule().screen === 'messageHome';
  return {
    isInFolder,
    /** These events are only sent in folders. */
    count(event: string, about = {}) {
      if (isInFolder) sendEvent(event, about);
    },
  };
}
