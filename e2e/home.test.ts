import assert from 'node:assert/strict';
import { checkAccessibility } from './accessibility';
import { settled, signedIn } from './app';
import { journey } from './journey';

// The sandbox remembers which cards were followed, so each journey has its own.
const CARDS = {
  phone: { title: 'Get your flu shot', button: 'Find a pharmacy' },
  tablet: { title: 'Your walks can earn you a reward', button: 'See rewards' },
};

for (const size of ['phone', 'tablet'] as const) {
  journey(`Ada looks around at home (${size})`, async () => {
    const page = await signedIn('ada', { size });
    const press = (role: 'link' | 'button' | 'tab', name: string) =>
      page.getByRole(role, { name, exact: true }).click();
    await page.getByText('$412.50').waitFor();
    await settled(page);
    await checkAccessibility(page);

    const link = page.getByRole('link', { name: 'My plan', exact: true });
    const placeOfLink = async () => (await link.boundingBox())?.y;
    await page.mouse.move(200, 400);
    await page.mouse.wheel(0, 150);
    await settled(page);
    const place = await placeOfLink();
    await link.click();
    await press('tab', 'Documents');
    await page.getByRole('link', { name: /Tax statements/ }).waitFor();
    await checkAccessibility(page);
    await press('button', 'Back');
    assert.equal(await placeOfLink(), place);

    if (size === 'phone') await press('button', 'Next page');
    await press('button', CARDS[size].button);
    await press('tab', 'Home');
    await page.getByRole('heading', { name: 'For your health' }).waitFor();
    await page.getByText(CARDS[size].title).waitFor({ state: 'detached' });
  });
}

journey(
  'Fay finds the way back from a page that a bad connection keeps from her, and sees it as that returns',
  async () => {
    const page = await signedIn('fay');
    await settled(page);
    await page.context().setOffline(true);
    await page.getByRole('link', { name: 'Claims', exact: true }).click();
    await page.getByText('We can’t load this right now').waitFor();
    await page.getByText(/Check your connection/).waitFor();
    await checkAccessibility(page);
    await page.getByRole('button', { name: 'Back' }).click();
    await page.getByRole('heading', { name: 'Hello, Fay' }).waitFor();

    await page.getByRole('link', { name: 'Claims', exact: true }).click();
    await page.getByText(/Check your connection/).waitFor();
    await page.context().setOffline(false);
    await page.getByText(/of \d+ claims/).waitFor();
  },
);
