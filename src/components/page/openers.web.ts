import { type Place, placeOf } from './stops.web';

const BUTTONS = '[role=button], button, [role=link], a';
const FIELDS =
  'input, textarea, [role=radio][tabindex="0"], [role=checkbox], [role=combobox], [role=switch], [role=slider]';
/**
 * Milliseconds after a press, once it has been worked off, within which it opens something. What comes later was on
 * its way by itself.
 */
const SOON = 150;

function fieldIn(node: Node) {
  if (!(node instanceof HTMLElement) || !node.isConnected) return null;
  return node.matches(FIELDS) ? node : node.querySelector<HTMLElement>(FIELDS);
}

/** Remembers what opens within a page, such as a form in the place of a row, and the button that has opened it. */
export function followOpeners(main: HTMLElement) {
  let pressed: { place: Place; button: HTMLElement } | undefined;
  const opened: { opener: Place; area: Node }[] = [];

  const note = (event: Event) => {
    if (event instanceof KeyboardEvent && event.key !== 'Enter' && event.key !== ' ') return;
    const button = (event.target as HTMLElement).closest<HTMLElement>(BUTTONS);
    // What unfolds under a title is read on from there: a field in it isn't all that there is.
    const press = button && !button.ariaExpanded && { place: placeOf(main, button), button };
    pressed = press || undefined;
    const forget = () => {
      if (pressed === press) pressed = undefined;
    };
    // A slow phone draws a form for longer than that, and its timers wait meanwhile.
    setTimeout(() => setTimeout(forget, SOON));
  };
  // Before the button hears of it. Keys press as they are let go.
  const events = ['click', 'keyup'];
  for (const event of events) main.addEventListener(event, note, { capture: true });

  return {
    /** Who has opened what is gone now. What stands open beside it keeps its own button. */
    takeClosed() {
      const closed = opened.filter(({ area }) => !area.isConnected);
      for (const one of closed) opened.splice(opened.indexOf(one), 1);
      return closed[0]?.opener;
    },
    /** The first field of what a press has just opened; `opener` where that takes the place of something it had opened. */
    findOpened(changes: readonly MutationRecord[], opener?: Place) {
      if (!pressed) return undefined;
      for (const area of changes.flatMap(({ addedNodes }) => [...addedNodes])) {
        const field = fieldIn(area);
        if (!field || !main.contains(field)) continue;
        const { place, button } = pressed;
        opened.push({ opener: opener ?? place, area });
        pressed = undefined;
        return { field, button };
      }
      return undefined;
    },
    stop() {
      for (const event of events) main.removeEventListener(event, note, { capture: true });
    },
  };
}
