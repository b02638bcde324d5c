/*
 * Opens the pages for resetting a password, without naming a screen.
 */
import { resetPasswordLayouts } from './screens';
import { Entrance } from './shared/Entrance';

export default function ResetPasswordContainer() {
  return <Entrance name="ResetPassword" layouts={resetPasswordLayouts} />;
}
