/** On phones what a field suggests is a list of links under it, which a screen reader walks through. */
export const suggestionRole = 'link';
export const suggestionList: object = {};
/** With a role of its own, a field is none to an Android's screen reader. */
export const suggestingField = (_list: string): object => ({});

/** What stands between suggestions, such as their headings. */
export const amongSuggestions: object = {};

/** Tells the field that its list is there, until what it returns is called. */
export const openSuggestions = (_id: string) => () => {};
