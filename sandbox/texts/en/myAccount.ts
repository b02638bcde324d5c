import type { MyAccountTexts } from '../../../src/texts/myAccount';

export const myAccount: MyAccountTexts = {
  headerAddAddress: 'Add an address',
  editAddress: 'Change an address',
};
