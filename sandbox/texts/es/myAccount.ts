import type { MyAccountTexts } from '../../../src/texts/myAccount';

export const myAccount: MyAccountTexts = {
  headerAddAddress: 'Agregar una dirección',
  editAddress: 'Cambiar una dirección',
};
