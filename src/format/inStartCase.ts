import { capital } from './capital';

/** "yourVisit" and "your_visit" become "Your Visit". Words in capitals, such as "COPD", stay as they are. */
export const inStartCase = (text: string) =>
  (text.match(/\p{Lu}+(?!\p{Ll})|\p{Lu}?\p{Ll}+|\p{N}+/gu) ?? []).map(capital).join(' ');
