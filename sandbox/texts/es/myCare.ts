import type { MyCareErrorTexts, MyCareTexts } from '../../../src/texts/myCare';

export const myCare: MyCareTexts = {
  messageCenter: 'Escríbanos',
  myCommunicationMyCare2: 'Cómo le avisamos',
};

export const myCareErrors: MyCareErrorTexts = {
  mycareError1: 'Nuestros sistemas van lentos ahora.',
  mycareError2: 'Su equipo médico está a salvo.',
  mycareError3: 'Vuelva',
  mycareError4: 'en unos minutos,',
  mycareError5: 'o llame al número de su tarjeta de miembro.',
};
