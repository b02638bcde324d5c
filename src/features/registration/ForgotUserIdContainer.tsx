/*
 * Opens the pages for a forgotten user id, passing its parameters on unchanged. Without a screen,
 * the choice is left to Entrance.
 */
import { forgotUserIdLayouts } from './screens';
import { Entrance } from './shared/Entrance';
import type { TypedFields } from './state';

interface ForgotUserIdParams {
  /** Caregivers come here while creating a new account. */
  screen?: 'delegateForgotUserId';
  typed?: TypedFields;
}

export default function ForgotUserIdContainer(params: ForgotUserIdParams) {
  return <Entrance name="ForgotUserId" layouts={forgotUserIdLayouts} {...params} />;
}
