import { registrationLayouts } from './screens';
import { Entrance } from './shared/Entrance';

/** Members and caregivers first choose how to register. */
export default function RegistrationTypeContainer() {
  return <Entrance name="Registration" layouts={registrationLayouts} screen="registrationFlow" />;
}
