import { getCurrentSelectedContract } from '@/member/plan/contracts';
import { getRoute } from '@/services/platform';
import { createSelector } from '@/slices/createSelector';
import { waitId } from './conversation/messages';
import { chatBot } from './state';

/** Whom the assistant speaks to: which plans' answers are right for them. */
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

/** The last thing that was said. That the assistant is writing is none. */
export const getNewestKey = createSelector(
  [(root: object) => chatBot.read(root).chatConversation],
  messages => messages.find(({ _id }) => _id !== waitId)?.key,
);

/** The form that waits for the member, by its message's key. It is over once something else was said. */
export const getOpenForm = (root: object) => {
  const { openForm } = chatBot.read(root);
  return openForm === getNewestKey(root) ? openForm : undefined;
};

/** Somebody is asked for something: until they answer or cancel, nothing else can be said. */
export const isFormOpen = (root: object) => getOpenForm(root) !== undefined;
