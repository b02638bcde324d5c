import { planKey } from '@/session/tokens';
import { getCurrentSelectedContract } from './plan/contracts';

/**
 * Under this name the device keeps a letter to the plan until it is among the drafts. Each plan has a letter box of its
 * own.
 */
export const placeOfLetter = (root: object) => `unsavedDraft ${planKey(getCurrentSelectedContract(root))}`;
