import { capital } from './capital';

/** "yourVisit" and "your_visit" as "Your Visit". What is written in capitals alone stays so: "COPD". */
export const inStartCase = (text: string) =>
  (text.match(/\p{Lu}+(?!\p{Ll})|\p{Lu}?\p{Ll}+|\p{N}+/gu) ?? []).map(capital).join(' ');
