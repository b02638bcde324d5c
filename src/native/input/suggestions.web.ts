import './suggestionKeys.web';

/** In browsers, suggestions are options of the field, which keeps the focus while arrow keys move in them. */
export const suggestionRole = 'option';
export const suggestionList = { role: 'listbox' };
export const suggestingField = (list: string): object => ({
  role: 'combobox',
  'aria-autocomplete': 'list',
  'aria-expanded': false,
  'aria-controls': list,
});

/** To a screen reader, a listbox may contain nothing but options. */
export const amongSuggestions = { 'aria-hidden': true };

export function openSuggestions(id: string) {
  const field = document.querySelector(`[aria-controls="${id}"]`);
  field?.setAttribute('aria-expanded', 'true');
  return () => {
    field?.setAttribute('aria-expanded', 'false');
    field?.removeAttribute('aria-activedescendant');
  };
}
