import { Linking } from 'react-native';
import { linker } from './linker';

test.each([
  ['tel:(800) 555-0165', 'tel:800555-0165'],
  ['tel:711', 'tel:711'],
])('%s is dialled as %s', async (written, dialled) => {
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue();
  await linker.callPhoneNumber(written, {});
  expect(open).toHaveBeenCalledWith(dialled);
});
