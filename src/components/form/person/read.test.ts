/*
 * Checks the `read` function of the kinds with texts that people may type or paste. The first
 * table pairs each text with the value it has to become; the second lists texts that must give
 * undefined, because a guess could store wrong data.
 */
import { type PersonKind, personKinds } from './kinds';

// Two-digit years depend on today. In 2026, "26" is read as 2026, but "27" would be in the future
// and becomes 1927.
beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 11, 23) }));
afterEach(() => jest.useRealTimers());

/**
 * In "25/12/1980" the first number can't be a month, so it is taken as the day. "3/5/1980" could
 * be either and is read with the month first.
 */
const taken: [PersonKind, Record<string, string>][] = [
  [
    'firstName',
    {
      'José ': 'José',
      'O’Brien': 'O’Brien',
      "Conan O'Brien": "Conan O'Brien",
      'Anne-Marie': 'Anne-Marie',
      'J. R.': 'J. R.',
      O: 'O',
      李: '李',
      ʻOkina: 'ʻOkina',
    },
  ],
  [
    'email',
    {
      'ada+plan@example.com': 'ada+plan@example.com',
      'Ada@Example.com ': 'Ada@Example.com',
      "o'brien@mail.example.community": "o'brien@mail.example.community",
      'ñandú@correo.example.xn--p1ai': 'ñandú@correo.example.xn--p1ai',
      'a@b.co': 'a@b.co',
    },
  ],
  [
    'phone',
    {
      '(202) 555-0143': '2025550143',
      '+1 202.555.0143': '2025550143',
      '1-202-555-0143': '2025550143',
      // As copied from an address book, with invisible characters.
      '\u202a+1 (202) 555‑0143\u202c': '2025550143',
    },
  ],
  [
    'birthday',
    {
      '3/5/1980': '03/05/1980',
      '03-05-80': '03/05/1980',
      '3.5.26': '03/05/2026',
      '3/5/27': '03/05/1927',
      '03051980': '03/05/1980',
      '1980-03-05': '03/05/1980',
      'March 5, 1980': '03/05/1980',
      '5 de marzo de 1980': '03/05/1980',
      '25/12/1980': '12/25/1980',
      '2/29/1980': '02/29/1980',
    },
  ],
  ['zip', { '02134': '02134', '02134-1234 ': '02134', '021341234': '02134' }],
  ['state', { ca: 'CA', 'New York ': 'NY', AP: 'AP' }],
  ['city', { 'St. Louis ': 'St. Louis' }],
  ['newPassword', { ' Two words ': ' Two words ' }],
];

test.each(taken)('%s takes what people write', (kind, values) => {
  // Keeps each text next to its result, so a failure shows which text was misread.
  const read = Object.keys(values).map(text => [text, personKinds[kind].read(text)]);
  expect(Object.fromEntries(read)).toEqual(values);
});

// "+20 2555 0143" has ten digits that would pass as a local number; it is refused because
// `readPhone` keeps the plus, which only a 1 may follow. "2/29/1981" fails because that year has
// no such day.
test.each<[PersonKind, string[]]>([
  ['name', ['4111 1111', 'Ada <3', '-', '']],
  [
    'email',
    [
      ...['ada', 'ada@example', 'a@b@c.com', 'ada@example..com', 'ada@example,com', 'ada@-example.com'],
      ...['ada@example.c', 'Ada <ada@example.com>', 'ada@example.com.'],
    ],
  ],
  [
    'phone',
    [
      '215 155 0142',
      '(202) 555-014',
      '1 202 555 014',
      '+44 20 7946 0958',
      '+20 2555 0143',
      '202 555 0143 ext. 5',
    ],
  ],
  ['birthday', ['2/29/1981', '13/13/1980', '3/5', '3/5/198', '1980', 'tomorrow', '']],
  ['zip', ['0213', '021345', '0213a']],
  ['state', ['C', 'Bavaria']],
  ['city', ['02134', '']],
])('%s refuses what can not be meant', (kind, texts) => {
  // Collects the texts that were accepted, so a failure names them.
  expect(texts.filter(text => personKinds[kind].read(text) !== undefined)).toEqual([]);
});
