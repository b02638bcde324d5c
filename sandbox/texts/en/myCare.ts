import type { MyCareErrorTexts, MyCareTexts } from '../../../src/texts/myCare';

export const myCare: MyCareTexts = {
  messageCenter: 'Write to us',
  myCommunicationMyCare2: 'How we reach you',
};

export const myCareErrors: MyCareErrorTexts = {
  mycareError1: 'Our systems are slow right now.',
  mycareError2: 'Your care team is safe.',
  mycareError3: 'Please come back',
  mycareError4: 'in a few minutes,',
  mycareError5: 'or call the number on your member ID card.',
};
