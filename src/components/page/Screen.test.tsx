/*
 * Checks that `Screen` keeps its lowest button clear of the bottom inset.
 */
import { screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { draw } from '../drawForTest';
import { AppText } from '../text/AppText';
import { Screen } from './Screen';

test('the lowest button of a page without a tab bar stands above the phone’s own bar', async () => {
  await draw(
    <SafeAreaInsetsContext value={{ top: 50, bottom: 34, left: 0, right: 0 }}>
      <Screen bottom={<AppText>Send</AppText>}>{null}</Screen>
    </SafeAreaInsetsContext>,
  );
  const room: unknown[] = [];
  // Collects the bottom padding of each view around the button, whichever of them carries the
  // inset. Only host elements have a string as type.
  for (let view = screen.getByText('Send').parent; view; view = view.parent)
    if (typeof view.type === 'string') room.push(StyleSheet.flatten(view.props.style)?.paddingBottom);
  expect(room).toContain(34);
});
