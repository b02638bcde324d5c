import type { ServiceMessageTexts } from '../../../src/texts/serviceMsgs';

export const serviceMsgs: ServiceMessageTexts = {
  success: 'Success',
  somethingWrong: 'Something went wrong. Please try again.',
  serviceError: 'We can’t load this right now. Please try again later.',
};
