import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import { sendEvent } from '@/services/analytics';
import type { layouts } from '../screens';

const SCENARIO = 'my account scenario';

/** Where each kind of entry is changed, and how that is counted. */
const WAYS = {
  address: ['contactInformation', 'edit address', 'user updating address'],
  contact: ['contactInformation', 'contact info', 'user updating contact info'],
  answer: ['demographicInformation', 'bottom sheet', 'selected bottom sheet'],
  language: ['preferedLanguage', 'bottom sheet', 'selected bottom sheet'],
} as const;

export const countAccountEvent = (action: string, label: string) => sendEvent(SCENARIO, action, label);

/**
 * What a card offers to whoever has the right: the page on which its entry is changed, or a page for this entry alone
 * (`open`). The first also says where else an address can be changed, and opens the question that is `asked`: nobody has
 * answered it yet where it `isNew`.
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
