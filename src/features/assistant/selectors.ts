import { createSelector } from 'reselect';
import { getCurrentSelectedContract } from '@/member/plan/contracts';
import type { TemplateName } from '@/services/chat/templates';
import { getRoute } from '@/services/platform';
import { waitId } from './conversation/messages';
import { chatBot } from './state';

/** The member's type of plan, from which the assistant chooses its answers. */
export const getSegmentDetails = createSelector(
  [(root: object) => getCurrentSelectedContract(root)?.segment, getRoute],
  (contractSegment = '', route) => {
    const commercial = { segment: 'commercial', subSegment: 'group' };
    const medicare = (source: string, subSegment: string) => ({
      source,
      segment: 'medicare',
      subSegment,
      subSubSegment: '',
    });
    if (route === 'digital')
      return contractSegment.includes('Small Group')
        ? { source: 'digital-mws', ...commercial, subSubSegment: 'small-group' }
        : medicare('nuv', 'medicare-advantage');
    if (route === 'legacy')
      return contractSegment.includes('Large Group')
        ? { source: 'mws', ...commercial, subSubSegment: 'large-group' }
        : medicare('mws', 'medicare-supplement');
    return { source: 'mws', ...commercial, subSubSegment: '' };
  },
);

/** The latest message, ignoring the note that the assistant is writing. */
const getNewest = createSelector([(root: object) => chatBot.read(root).chatConversation], messages =>
  messages.find(({ _id }) => _id !== waitId),
);

export const getNewestKey = (root: object) => getNewest(root)?.key;

/** The templates in which members write or choose something. */
const ASKING: ReadonlySet<unknown> = new Set<TemplateName>([
  'amount',
  'changePCP',
  'emailAddress',
  'guestPay',
  'monthlyHealthStatements',
  'paymentMethod',
  'termsAndConditions',
]);

/** The newest message has a form or a choice that any further message would close. */
export const isAwaitingChoice = (root: object) => {
  const newest = getNewest(root);
  return newest?.quickReplies?.keepIt === false || ASKING.has(newest?.templateType);
};

/** The key of the message whose form is waiting for the member. Undefined after any further message. */
export const getOpenForm = (root: object) => {
  const { openForm } = chatBot.read(root);
  return openForm === getNewestKey(root) ? openForm : undefined;
};

/** True while a form is waiting. Until the member answers or cancels, they can't write anything else. */
export const isFormOpen = (root: object) => getOpenForm(root) !== undefined;
