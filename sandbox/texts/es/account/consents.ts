import type { ConsentTexts } from '../../../../src/texts/account/consents';

export const consents: ConsentTexts = {
  saveChanges: 'Guardar cambios',
};
