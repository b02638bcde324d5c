import type { MyAccountTexts } from '../../../src/texts/myAccount';
import { caregivers } from './caregivers';

export const myAccount: MyAccountTexts = {
  ...caregivers,
  headerAddAddress: 'Agregar una dirección',
  editAddress: 'Cambiar una dirección',
};
