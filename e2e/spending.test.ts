import { checkAccessibility } from './accessibility';
import { settled, signedIn } from './app';
import { journey } from './journey';

// Late in the year there is something to see, because a year's sums start again in January. The date is in
// the future, since browsers drop sign-in cookies from earlier days.
process.env.CLOCK = `${new Date().getFullYear() + 1}-12-20T12:00`;

journey(
  'Ada sees what is left for each of her family, what it was spent on, and what she has saved',
  async () => {
    const page = await signedIn('ada');
    const press = (role: 'button' | 'link' | 'tab' | 'radio' | 'combobox', name: string | RegExp) =>
      page.getByRole(role, { name }).click();
    const check = async () => {
      await settled(page);
      await checkAccessibility(page);
    };

    await press('link', 'Plan spending');
    await press('tab', 'Ada');
    await page.getByText('$375 left').waitFor();
    await check();
    await press('combobox', 'Network, In-network');
    await press('radio', 'Out-of-network');
    await page.getByText(/^There is none here/).waitFor();

    await press('link', /^See your spending in detail/);
    await page.getByText(/^Spending grew from \$0\.00 to/).waitFor();
    await check();
    await press('tab', 'Ben');
    await press('combobox', /^Costs/);
    await press('radio', 'Deductible costs');
    await press('tab', 'Table');
    await page.getByText('Deductible met').waitFor();
    await check();
    await press('button', 'Back');
    // She returns to the same person and network.
    await page.getByText(/^There is none here/).waitFor();
    await press('button', 'Back');

    await press('link', 'My plan');
    await press('tab', 'Claims and bills');
    await press('link', /^Health savings/);
    await page.getByText('$ 2,480.50').waitFor();
    await check();
  },
);
