import type { MyAccountTexts } from '../../../src/texts/myAccount';
import { caregivers } from './caregivers';

export const myAccount: MyAccountTexts = {
  ...caregivers,
  headerAddAddress: 'Add an address',
  editAddress: 'Change an address',
};
