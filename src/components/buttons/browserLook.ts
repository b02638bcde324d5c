// Settings for browsers only. Phones don't need them.
export {};
