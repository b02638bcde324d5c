import { registrationLayouts } from './screens';
import { Entrance } from './shared/Entrance';

export default function CaregiverRegistrationContainer() {
  return <Entrance name="Registration" layouts={registrationLayouts} screen="delegateRegistration" />;
}
