import { builtInTexts } from '../../../../src/texts/builtIn';
import type {
  RegistrationTexts,
  UsernameAndPasswordTexts,
} from '../../../../src/texts/registration/registration';
import { caregivers } from './caregivers';
import { entrance } from './entrance';
import { member } from './member';
import { password } from './password';
import { userId } from './userId';

export const registration: RegistrationTexts = {
  ...builtInTexts.registration,
  ...entrance,
  ...member,
  ...caregivers,
};

export const usernameAndPassword: UsernameAndPasswordTexts = { ...password, ...userId };
