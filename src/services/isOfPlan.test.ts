/*
 * Checks that pictures count as the plan's by their exact host, with relative and inline ones
 * accepted.
 */
import { isOfPlan } from './isOfPlan';
import { urlConfig } from './urlConfig';

test.each([
  [`${urlConfig.baseUrl}/pages/logo.png`, true],
  ['/pages/logo.png', true],
  ['data:image/png;base64,AAAA', true],
  ['https://example.org/seen.gif', false],
  ['//example.org/seen.gif', false],
  ['http://localhost.example.org/seen.gif', false],
  [`${urlConfig.baseUrl}1/seen.gif`, false],
  ['https://[', false],
])('a picture at %j is the plan’s: %j', (address, expected) => {
  expect(isOfPlan(address)).toBe(expected);
});
