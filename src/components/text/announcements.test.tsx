import { render } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { AppText } from './AppText';

test('a phone says what has come or changed, where a browser would by itself, and nothing else', () => {
  const say = jest
    .spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions')
    .mockImplementation(() => {});
  const page = (news?: string) => (
    <>
      <AppText>Type the code.</AppText>
      <AppText role="status">{news}</AppText>
    </>
  );
  const { rerender } = render(page());
  for (const news of ['Checking', 'Checking', 'A new code is on its way.']) rerender(page(news));
  expect(say.mock.calls.map(([words]) => words)).toEqual(['Checking', 'A new code is on its way.']);
});
