import type { ContactDataTexts } from '../../../../src/texts/account/contactData';

export const contactData: ContactDataTexts = {
  mailingAddress: 'Dirección postal',
};
