import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { signIn } from '@/app/signedInForTest';
import { providerMapList } from '../select/providerList';
import { CostShare } from './CostShare';

test.each([
  [0, /You pay nothing/],
  [45, /\$45/],
])('a price of $%s is told with the day from which it holds', async (estimatedCostShare, words) => {
  const { store } = await signIn('ada');
  const provider = providerMapList({ estimatedCostShare, effectiveDate: '2099-02-01' });
  render(<CostShare provider={provider} isPricing={false} />, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  expect(screen.getByText(words)).toBeOnTheScreen();
  expect(screen.getByText('From Feb 1')).toBeOnTheScreen();
});
