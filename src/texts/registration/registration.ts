import type { CaregiverTexts } from './caregivers';
import type { EntranceTexts } from './entrance';
import type { InvitationTexts } from './invitation';
import type { MemberTexts } from './member';
import type { PasswordTexts } from './password';
import type { UserIdTexts } from './userId';

/** New accounts. */
export interface RegistrationTexts extends InvitationTexts, EntranceTexts, MemberTexts, CaregiverTexts {}

/** Recovering access to an existing account. */
export interface UsernameAndPasswordTexts extends PasswordTexts, UserIdTexts {}
