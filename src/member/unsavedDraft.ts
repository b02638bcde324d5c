import { planKey } from '@/session/tokens';
import { getCurrentSelectedContract } from './plan/contracts';

/**
 * The name under which the device keeps a letter to the plan until it is saved as a draft. Each plan has its
 * own mailbox.
 */
export const placeOfLetter = (root: object) => `unsavedDraft ${planKey(getCurrentSelectedContract(root))}`;
