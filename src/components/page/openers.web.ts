import { type Place, placeOf } from './stops.web';

const BUTTONS = '[role=button], button, [role=link], a';
const FIELDS =
  'input, textarea, [role=radio][tabindex="0"], [role=checkbox], [role=combobox], [role=switch], [role=slider]';
/** In milliseconds after a press has been handled: what opens later was not opened by it. */
const SOON = 150;

function fieldIn(node: Node) {
  if (!(node instanceof HTMLElement) || !node.isConnected) return null;
  return node.matches(FIELDS) ? node : node.querySelector<HTMLElement>(FIELDS);
}

/** Remembers what opens within a page, such as a form instead of a row, and the button that opened it. */
export function followOpeners(main: HTMLElement) {
  let pressed: { place: Place; button: HTMLElement } | undefined;
  const opened: { opener: Place; area: Node }[] = [];

  const note = (event: Event) => {
    if (event instanceof KeyboardEvent && event.key !== 'Enter' && event.key !== ' ') return;
    const button = (event.target as HTMLElement).closest<HTMLElement>(BUTTONS);
    // After opening a panel, members read on from its title. It may contain more than a field.
    const press = button && !button.ariaExpanded && { place: placeOf(main, button), button };
    pressed = press || undefined;
    const forget = () => {
      if (pressed === press) pressed = undefined;
    };
    // A slow phone may need longer to draw a form, but that delays its timers too.
    setTimeout(() => setTimeout(forget, SOON));
  };
  // Runs before the button's own handler. Keys press a button when they are released.
  const events = ['click', 'keyup'];
  for (const event of events) main.addEventListener(event, note, { capture: true });

  return {
    /** The button that opened what is gone now. Whatever is still open keeps its own. */
    takeClosed() {
      const closed = opened.filter(({ area }) => !area.isConnected);
      for (const one of closed) opened.splice(opened.indexOf(one), 1);
      return closed[0]?.opener;
    },
    /** The first field that a press has just opened. Pass `opener` if it replaces something it had opened. */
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
