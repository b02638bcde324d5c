import { wordsIn } from './spelling';

/** The countries where members travel or have family, as people write them. */
export const countries: ReadonlySet<string> = new Set(
  wordsIn(
    'mexico guatemala honduras salvador nicaragua rica panama belize belice colombia venezuela ecuador peru bolivia chile ' +
      'argentina brazil brasil cuba haiti jamaica dominicana canada spain espana portugal france francia italy italia germany alemania ' +
      'england inglaterra ireland irlanda greece grecia poland polonia europe europa india china japan japon korea corea vietnam ' +
      'philippines filipinas thailand tailandia',
  ),
);
