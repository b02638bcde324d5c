import { wordsIn } from '../search/spelling';
import { harmlessWords } from './harmlessWords';
import { lasting } from './kindsOfWords';

/** Without its apostrophe, it would be the word "odd". */
const OVERDOSED = /\bod['’]d\b/gi;

/** Replaces harmless phrases, so that the words around them don't seem to belong together. */
const OTHER = 'x';

/** Repeats the illness where people only write "one": "My seizure medicine is out, and I just had one". */
const NAMED_IN_ENGLISH = /\b(seizure|stroke|heart attack)s?\b.*\b(had|having)(?= (one|another)\b)/;
const NAMED_IN_SPANISH =
  /\b(convulsion|infarto|derrame)(e?s)?\b.*\b(dar|dio|dando|tuve|tuvo)(?= (un[ao]|otr[ao])\b)/;

/** "Me cuesta respirar" is a sign of danger, "¿cuánto cuesta el oxígeno?" isn't. */
const PRICE_IN_SPANISH = /\bcuanto (me |nos )?cuestan?\b/g;

/** The words that may be a sign of danger. */
export function telling(text: string) {
  const words = wordsIn(text.replace(OVERDOSED, 'overdosed'))
    .join(' ')
    .replace(PRICE_IN_SPANISH, 'cuanto')
    .replace(NAMED_IN_ENGLISH, '$& a $1')
    .replace(NAMED_IN_SPANISH, '$& una $1');
  return wordsIn(words.replace(lasting, '').replace(harmlessWords, OTHER));
}
