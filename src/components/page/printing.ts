/**
 * Runs nothing when imported; only the `.web` variant prepares printing.
 */
export {};
