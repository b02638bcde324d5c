import { type ComponentType, useState } from 'react';
import { RegistrationComplete } from './RegistrationComplete';
import type { Created, Role } from './steps';

interface UntilCreatedProps {
  registrationType: Role;
  steps: ComponentType<{ onCreated: (account: Created) => void }>;
}

/**
 * Shows the steps to a new account, and then that it is ready. By then, the password and all else that was typed in the
 * steps has left the page's memory with them.
 */
export function UntilCreated({ registrationType, steps: Steps }: UntilCreatedProps) {
  const [account, setAccount] = useState<Created>();
  return account ? (
    <RegistrationComplete registrationType={registrationType} {...account} />
  ) : (
    <Steps onCreated={setAccount} />
  );
}
