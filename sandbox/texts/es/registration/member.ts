import type { MemberTexts } from '../../../../src/texts/registration/member';

export const member: MemberTexts = {
  areYouSureCancelYourRegistration: '¿Quiere dejar de crear su cuenta?',
};
