/** On phones, suggestions are a list of links below the field, which a screen reader can walk through. */
export const suggestionRole = 'link';
export const suggestionList: object = {};
/** With another role, Android's screen reader would no longer treat it as a field. */
export const suggestingField = (_list: string): object => ({});

/** For what stands between suggestions, such as headings. */
export const amongSuggestions: object = {};

/** Tells the field that its list is open, until the returned function is called. */
export const openSuggestions = (_id: string) => () => {};
