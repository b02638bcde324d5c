/** Something that a member has written but not sent. */
interface Unsent {
  /** The screen of a module that contains it, identified by what that screen keeps. */
  screen?: object;
  /**
   * Asks the member whether it may be lost, and calls `leave` if so. `endsSending`: the session ends, or another plan
   * opens, so what hasn't left the app by then never will.
   */
  ask: (leave: () => void, endsSending?: boolean) => void;
  /** Saves it without asking. */
  keep: () => void;
  /** Not all of it would be there at the next sign-in, such as a file or what is being sent. */
  isAtRisk: () => boolean;
  /** It was sent, but its outcome is unknown. */
  hasLeft: () => boolean;
  /** Discards it. */
  drop: () => void;
}

const written = new Set<Unsent>();

export function keepUnsent(unsent: Unsent) {
  written.add(unsent);
  return () => void written.delete(unsent);
}

const heldBy = (screen?: object) => (screen ? [...written].filter(unsent => unsent.screen === screen) : []);

/** Whether this screen has sent something. Then none of its forms needs to ask before it is lost. */
export const hasLeft = (screen?: object) => heldBy(screen).some(unsent => unsent.hasLeft());

/** Discards what was written but not sent on this screen. */
export function dropWritten(screen?: object) {
  for (const unsent of heldBy(screen)) if (!unsent.hasLeft()) unsent.drop();
}

function askForEach([first, ...others]: readonly Unsent[], leave: () => void, endsSending?: boolean) {
  if (first) first.ask(() => askForEach(others, leave, endsSending), endsSending);
  else leave();
}

/** Leaves a module's screen once the member has agreed to lose what they wrote there. */
export const leaveScreen = (screen: object | undefined, leave: () => void) =>
  askForEach(
    [...written].filter(unsent => unsent.screen === screen),
    leave,
  );

/** Whether any page has something unsent, even one that is covered. */
export const isAnythingUnsent = () => written.size > 0;

/** Leaves all pages once the member has agreed. */
export const leaveAll = (leave: () => void) => askForEach([...written], leave, true);

/** For a session that ends by itself: saves what it can for the member's return. */
export function keepAll() {
  for (const unsent of written) unsent.keep();
}

/** For a member who ends their session: they are only asked about what they wouldn't find again. */
export function leaveSession(leave: () => void) {
  const atRisk = [...written].filter(unsent => unsent.isAtRisk());
  const keepOthers = () => {
    for (const unsent of written) if (!atRisk.includes(unsent)) unsent.keep();
  };
  askForEach(
    atRisk,
    () => {
      keepOthers();
      leave();
    },
    true,
  );
}
