import type { MemberTexts } from '../../../../src/texts/registration/member';

export const member: MemberTexts = {
  areYouSureCancelYourRegistration: 'Stop creating your account?',
};
