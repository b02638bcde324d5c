import { registrationLayouts } from './screens';
import { Entrance } from './shared/Entrance';

/** Members and caregivers choose their way first. */
export default function RegistrationTypeContainer() {
  return <Entrance name="Registration" layouts={registrationLayouts} screen="registrationFlow" />;
}
