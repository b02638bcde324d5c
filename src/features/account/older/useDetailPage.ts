import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import { sendEvent } from '@/services/analytics';
import type { layouts } from '../screens';

const SCENARIO = 'my account scenario';

/** The page on which each kind of entry is changed, and the event for opening it. */
const WAYS = {
  address: ['contactInformation', 'edit address', 'user updating address'],
  contact: ['contactInformation', 'contact info', 'user updating contact info'],
  answer: ['demographicInformation', 'bottom sheet', 'selected bottom sheet'],
  language: ['preferedLanguage', 'bottom sheet', 'selected bottom sheet'],
} as const;

export const countAccountEvent = (action: string, label: string) => sendEvent(SCENARIO, action, label);

/**
 * The button of a card, if the member has the right to change its entry. It opens the page for this, or calls `open`
 * instead. `asked` is the question to open on that page, and `isNew` means that it has no answer yet.
 */
export function useDetailPage() {
  const { navigate } = useModule<typeof layouts.frog>();
  const { editAnswer, giveAnswer } = useTexts('myAccount');
  return (
    kind: keyof typeof WAYS,
    right: unknown,
    { open, asked, isNew }: { open?: () => void; asked?: string; isNew?: boolean } = {},
  ) =>
    right && right !== 'view'
      ? {
          title: isNew ? giveAnswer : editAnswer,
          onPress: () => {
            const [key, action, label] = WAYS[kind];
            countAccountEvent(action, label);
            if (open) open();
            else navigate('myAccountDetailPages', { data: { key }, asked });
          },
        }
      : undefined;
}
