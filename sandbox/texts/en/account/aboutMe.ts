/*
 * Gives the English wording for declining to answer a question.
 */
import type { AboutMeTexts } from '../../../../src/texts/account/aboutMe';

export const aboutMe: AboutMeTexts = {
  preferNotToProivide: 'I’d rather not say',
};
