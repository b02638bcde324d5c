import { forgotUserIdLayouts } from './screens';
import { Entrance } from './shared/Entrance';

export default function ForgotUserIdContainer() {
  return <Entrance name="ForgotUserId" layouts={forgotUserIdLayouts} />;
}
