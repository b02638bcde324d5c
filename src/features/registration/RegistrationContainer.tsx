import { registrationLayouts } from './screens';
import { Entrance } from './shared/Entrance';
import type { TypedFields } from './state';

interface RegistrationParams {
  /** First asks whether the person is a member or a caregiver. */
  registrationFlow?: boolean;
  typed?: TypedFields;
}

export default function RegistrationContainer({ registrationFlow, typed }: RegistrationParams) {
  return (
    <Entrance
      name="Registration"
      layouts={registrationLayouts}
      screen={registrationFlow ? 'registrationFlow' : 'registration'}
      typed={typed}
    />
  );
}
