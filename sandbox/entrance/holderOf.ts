import { members } from '../members/members';
import { isSame } from './isSame';

/** The member on whose ID card this number is. Each of their plans has a card of its own. */
export const holderOf = (number = '') =>
  members.find(({ plans }) => plans.some(({ contract }) => isSame(contract.hccId ?? '', number)));
