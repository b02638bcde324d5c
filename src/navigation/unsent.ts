/** Something that a member has written and not sent. */
interface Unsent {
  /** Which screen of a module holds it: whatever that screen keeps stands for it. */
  screen?: object;
  /** Asks whether it may be lost, and leaves if so. */
  ask: (leave: () => void) => void;
  /** Brings it to safety without a question. */
  keep: () => void;
  /** It has left, and nobody knows yet how that ended. */
  hasLeft: () => boolean;
  /** The member gives it up. */
  drop: () => void;
}

const written = new Set<Unsent>();

export function keepUnsent(unsent: Unsent) {
  written.add(unsent);
  return () => void written.delete(unsent);
}

const heldBy = (screen?: object) => (screen ? [...written].filter(unsent => unsent.screen === screen) : []);

/** Whether this screen has sent something, so that nobody asks any more whether what is written there may be lost. */
export const hasLeft = (screen?: object) => heldBy(screen).some(unsent => unsent.hasLeft());

/** Gives up what is written on this screen, together with what has left it. */
export function dropWritten(screen?: object) {
  for (const unsent of heldBy(screen)) if (!unsent.hasLeft()) unsent.drop();
}

function askForEach([first, ...others]: readonly Unsent[], leave: () => void) {
  if (first) first.ask(() => askForEach(others, leave));
  else leave();
}

/** Leaves a screen of a module, once the member agrees to lose what was written there. */
export const leaveScreen = (screen: object | undefined, leave: () => void) =>
  askForEach(
    [...written].filter(unsent => unsent.screen === screen),
    leave,
  );

/** For a session that ends by itself: whatever can be kept waits for its writer's return. */
export function keepAll() {
  for (const unsent of written) unsent.keep();
}

/** Whether a page holds something unsent, also one that another page covers. */
export const isAnythingUnsent = () => written.size > 0;

/** Leaves all pages, as a sign-out does. */
export const leaveAll = (leave: () => void) => askForEach([...written], leave);
