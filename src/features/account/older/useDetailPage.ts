import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import { sendEvent } from '@/services/analytics';
import type { layouts } from '../screens';

const SCENARIO = 'my account scenario';

const EVENTS = {
  editAddress: ['edit address', 'user updating address'],
  contactInformation: ['contact info', 'user updating contact info'],
  demographicInformation: ['bottom sheet', 'selected bottom sheet'],
  preferedLanguage: ['bottom sheet', 'selected bottom sheet'],
} as const;

export const countAccountEvent = (action: string, label: string) => sendEvent(SCENARIO, action, label);

/** What a card offers to whoever has the right: the page on which its entry is changed. */
export function useDetailPage() {
  const { navigate } = useModule<typeof layouts.frog>();
  const { editAnswer } = useTexts('myAccount');
  const openCategory = (key: string) => () => navigate('myAccountDetailPages', { data: { key } });
  return (key: keyof typeof EVENTS, right: unknown, open = openCategory(key)) =>
    right === 'edit'
      ? {
          title: editAnswer,
          onPress: () => {
            const [action, label] = EVENTS[key];
            countAccountEvent(action, label);
            open();
          },
        }
      : undefined;
}
