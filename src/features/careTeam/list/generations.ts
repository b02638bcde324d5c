import { useModule } from '@/navigation/useModule';

interface Plan {
  isHmo: boolean;
  isMedicare: boolean;
}

interface Generation {
  /** Who is asked to choose a physician when they have none. */
  asksForPhysician: (plan: Plan) => boolean;
  /** Doctors and places take turns on the page. */
  takesTurns: boolean;
  /** Also doctors of whom nothing is known but where they are. */
  showsNameless: boolean;
  /** Two doctors stand side by side on a device that lies on its side. */
  pairsDoctors: boolean;
  /** Leads to the plan's other services and to appointments, and counts who goes there. */
  leadsOn: boolean;
  /** Takes hints about wrong entries on each card; the current page leaves that to the doctor's own page. */
  takesHints: boolean;
}

const current: Generation = {
  asksForPhysician: ({ isHmo }) => !isHmo,
  takesTurns: false,
  showsNameless: false,
  pairsDoctors: false,
  leadsOn: true,
  takesHints: false,
};

const older: Generation = {
  asksForPhysician: ({ isHmo, isMedicare }) => isHmo || isMedicare,
  takesTurns: true,
  showsNameless: true,
  pairsDoctors: true,
  leadsOn: false,
  takesHints: true,
};

/** In what the older page of the care team differs. Links ask for it by the name of its layout. */
export const useGeneration = () => (useModule().layout === 'frog' ? older : current);
