/*
 * Renders the price card and the same wording used inside a row of text, both for one provider
 * with a signed-in store, and looks up the text that each shows.
 */
import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { signIn } from '@/app/signedInForTest';
import { AppText } from '@/components/text/AppText';
import { type ProviderRecord, providerMapList } from '../select/providerList';
import { CostShare, useCostWords } from './CostShare';

const InRow = ({ provider }: { provider: ProviderRecord }) => (
  <AppText>In a row: {useCostWords()(provider, false)}</AppText>
);

// For 45 the card puts the day and the amount in separate texts, so only "$45" is looked up there.
// For 0 it shows the whole sentence, as the row does.
test.each([
  [0, 'From Feb 1 · You pay nothing', 'In a row: From Feb 1 · You pay nothing'],
  [45, '$45', 'In a row: From Feb 1 · You pay about $45'],
])('a price of $%s is told with the day from which it holds', async (estimatedCostShare, ...words) => {
  const { store } = await signIn('ada');
  const provider = providerMapList({ estimatedCostShare, effectiveDate: '2099-02-01' });
  await render(
    <Provider store={store}>
      <CostShare provider={provider} isPricing={false} />
      <InRow provider={provider} />
    </Provider>,
  );
  for (const text of words) expect(screen.getByText(text)).toBeOnTheScreen();
});
