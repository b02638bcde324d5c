import { createHash } from 'node:crypto';

/** The end of a number. If numbers counted up, gaps would show helpers when somebody else on the plan had care. */
export const fourDigits = (...facts: readonly (string | number)[]) =>
  String(createHash('sha256').update(facts.join()).digest().readUInt32BE() % 10_000).padStart(4, '0');
