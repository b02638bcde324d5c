import assert from 'node:assert/strict';
import { fillProviderPage, openApp, sendProviderPage, settled, signedIn } from './app';
import { journey } from './journey';
import { countWaits } from './waits';

journey(
  'On a slow line Ada waits for three answers until she is at home, and for none at a counter',
  async () => {
    const page = await openApp();
    const provider = await fillProviderPage(page, 'ada');
    // Nobody types a password faster than the home's code comes.
    await provider.waitForTimeout(4000);
    const hello = page.getByRole('heading', { name: 'Hello, Ada' });
    const home = await countWaits(page, () => sendProviderPage(provider), hello);
    assert.ok(home.first <= 3, `The home takes ${home.first} waits`);

    const later = await signedIn('ada');
    await settled(later, 40);
    const link = later
      .getByRole('link', { name: /ID card/i })
      .or(later.getByRole('button', { name: /ID card/i }));
    const card = await countWaits(later, () => link.first().click(), later.getByText(/^Member ID/));
    assert.ok(card.first <= 0, `The card takes ${card.first} waits`);
  },
);
