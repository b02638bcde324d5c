import { registrationLayouts } from './screens';
import { Entrance } from './shared/Entrance';

/** With `registrationFlow` people first choose whether they are members or caregivers. */
export default function RegistrationContainer({ registrationFlow }: { registrationFlow?: boolean }) {
  return (
    <Entrance
      name="Registration"
      layouts={registrationLayouts}
      screen={registrationFlow ? 'registrationFlow' : 'registration'}
    />
  );
}
