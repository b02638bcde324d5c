const STEPS = new Map([
  ['ArrowDown', 1],
  ['ArrowUp', -1],
]);

/** Marks the suggestion that the arrow keys have reached. Without one, they are back in the field. */
function reach(field: HTMLElement, options: readonly HTMLElement[], reached?: HTMLElement) {
  for (const option of options) option.ariaSelected = `${option === reached}`;
  if (!reached) return field.removeAttribute('aria-activedescendant');
  reached.id ||= `suggestion-${options.indexOf(reached)}`;
  field.setAttribute('aria-activedescendant', reached.id);
  reached.scrollIntoView({ block: 'nearest' });
}

function react(event: KeyboardEvent) {
  const field = event.target as HTMLElement;
  if (field.tagName !== 'INPUT' || field.role !== 'combobox') return;
  const list = document.getElementById(field.getAttribute('aria-controls') ?? '');
  const options = [...(list?.querySelectorAll<HTMLElement>('[role=option]') ?? [])];
  const place = options.findIndex(({ ariaSelected }) => ariaSelected === 'true');
  const step = STEPS.get(event.key);
  if (step) {
    // One step beyond either end leads back to the field itself.
    const stops = [undefined, ...options];
    reach(field, options, stops.at((place + 1 + step) % stops.length));
  } else if (event.key === 'Enter' && options[place]) options[place].click();
  else return event.key === 'Tab' ? undefined : reach(field, options);
  event.preventDefault();
  event.stopPropagation();
}

// Runs before the field's own handler, which would submit what was typed.
document.addEventListener('keydown', react, { capture: true });
