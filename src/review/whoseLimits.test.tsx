import { act } from '@testing-library/react-native';
import { pressText, shown, signIn } from '@/app/signedInForTest';
import { NavigationService } from '@/navigation/NavigationService';
import { behaveWell, orderMisbehaviour } from '../../sandbox/misbehaviour';

beforeEach(behaveWell);

test('the year’s limits wait for the people whom they are for', async () => {
  await signIn('ada');
  orderMisbehaviour({ operation: 'getBenefitsInitForRelationshipList', refuses: true, once: true });
  await act(() => NavigationService.navigate('benefits'));
  await shown('Primary care visit');
  await pressText('Try again');
  await shown('Whole family');
  await shown('$12,000');
});
