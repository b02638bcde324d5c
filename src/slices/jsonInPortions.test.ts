import { jsonInPortions } from './jsonInPortions';

test.each([
  [null],
  ['Zoë'],
  [[]],
  [{}],
  [{ a: undefined, b: [undefined, 1, null], c: { d: [] } }],
  [{ benefits: [{ name: '"20 %"\n', parts: [[{ deep: { deeper: [1, { deepest: true }] } }]] }, false] }],
])('%j reads as it does when written at once', async value =>
  expect(await jsonInPortions(value)).toBe(JSON.stringify(value)),
);
