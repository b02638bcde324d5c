// Phones draw their own mark around what has the focus.
export {};
