import type { MyAccountTexts } from '../../../src/texts/myAccount';
import { aboutMe } from './account/aboutMe';
import { consents } from './account/consents';
import { contactData } from './account/contactData';
import { dataSharing } from './account/dataSharing';
import { dependents } from './account/dependents';
import { legalPapers } from './account/legalPapers';
import { menu } from './account/menu';
import { older } from './account/older';
import { caregivers } from './caregivers';

export const myAccount: MyAccountTexts = {
  ...caregivers,
  ...menu,
  ...older,
  ...consents,
  ...dependents,
  ...dataSharing,
  ...legalPapers,
  ...contactData,
  ...aboutMe,
  headerAddAddress: 'Agregar una dirección',
  editAddress: 'Cambiar una dirección',
};
