import { capital } from './capital';

/** "yourVisit" and "your_visit" become "Your Visit". "COPD" and the end of "Crohn's" stay as they are. */
export const inStartCase = (text: string) =>
  (text.match(/\p{Lu}+(?!\p{Ll})|\p{Lu}?\p{Ll}+(?:['’]\p{Ll}+)?|\p{N}+/gu) ?? []).map(capital).join(' ');
