import type { AboutMeTexts } from '../../../../src/texts/account/aboutMe';

export const aboutMe: AboutMeTexts = {
  preferNotToProivide: 'Prefiero no decirlo',
};
