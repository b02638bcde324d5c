// Phones hold all code from the start.
export {};
