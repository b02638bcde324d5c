interface SigningOut {
  /** Ends the session by itself. What they have written waits for them. */
  end: () => void;
}

interface Leaving {
  signingOut?: SigningOut;
  /** The session ends, or another plan opens: what hasn't left the app by then never will. */
  endsSending?: boolean;
}

/** Something that a member has written but not sent. */
interface Unsent {
  /** The screen of a module that contains it, identified by what that screen keeps. */
  screen?: object;
  /** Asks the member whether it may be lost, and calls `leave` if so. */
  ask: (leave: () => void, leaving?: Leaving) => void;
  /** Saves it without asking. */
  keep: () => void;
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

function askForEach([first, ...others]: readonly Unsent[], leave: () => void, leaving?: Leaving) {
  if (first) first.ask(() => askForEach(others, leave, leaving), leaving);
  else leave();
}

/** Leaves a module's screen once the member has agreed to lose what they wrote there. */
export const leaveScreen = (screen: object | undefined, leave: () => void) =>
  askForEach(
    [...written].filter(unsent => unsent.screen === screen),
    leave,
  );

/** For a session that ends by itself: saves what it can for the member's return. */
export function keepAll() {
  for (const unsent of written) unsent.keep();
}

/** Whether any page has something unsent, even one that is covered. */
export const isAnythingUnsent = () => written.size > 0;

/** Leaves all pages once the member has agreed. */
export const leaveAll = (leave: () => void, signingOut?: SigningOut) =>
  askForEach([...written], leave, { signingOut, endsSending: true });
