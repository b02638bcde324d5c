/*
 * Opens registration directly at the caregivers' screen, handing over any fields that were already
 * typed elsewhere.
 */
import { registrationLayouts } from './screens';
import { Entrance } from './shared/Entrance';
import type { TypedFields } from './state';

export default function CaregiverRegistrationContainer({ typed }: { typed?: TypedFields }) {
  return (
    <Entrance name="Registration" layouts={registrationLayouts} screen="delegateRegistration" typed={typed} />
  );
}
