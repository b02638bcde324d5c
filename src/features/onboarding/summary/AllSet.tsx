import type { Finished } from '../useHandOffs';

interface AllSetProps {
  /** The task that ends with it. */
  comingFrom: Finished;
}

/** What is done, what is left to do, and the way home. */
export function AllSet(_props: AllSetProps) {
  return null;
}
