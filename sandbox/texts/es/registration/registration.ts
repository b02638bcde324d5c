import type {
  RegistrationTexts,
  UsernameAndPasswordTexts,
} from '../../../../src/texts/registration/registration';
import { caregivers } from './caregivers';
import { entrance } from './entrance';
import { invitation } from './invitation';
import { member } from './member';
import { password } from './password';
import { userId } from './userId';

export const registration: RegistrationTexts = {
  ...invitation,
  ...entrance,
  ...member,
  ...caregivers,
};

export const usernameAndPassword: UsernameAndPasswordTexts = { ...password, ...userId };
