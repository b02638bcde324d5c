import { checkAccessibility } from './accessibility';
import { settled, signedIn } from './app';
import { journey } from './journey';

journey('Ada looks what would do her good, and takes a lesson off her list', async () => {
  const page = await signedIn('ada');
  const press = (role: 'link' | 'button' | 'tab', name: string | RegExp) =>
    page.getByRole(role, { name }).first().click();
  await press('link', 'My care');
  await press('tab', 'Health');
  await press('link', /^Health center/);
  await page.getByText('112 mg/dL').waitFor();
  await settled(page);
  await checkAccessibility(page);
  await press('button', 'Find help');
  await page.getByText('When worries keep you awake').waitFor();
  await checkAccessibility(page);
  await press('button', 'Back');
  await press('button', 'See what’s right for you');
  await page.getByText(/^For Ada, age /).waitFor();
  await checkAccessibility(page);
  await press('button', 'Back');

  await press('button', 'See all');
  await press('button', /Check your blood pressure at home/);
  await checkAccessibility(page);
  await press('button', 'Take off my list');
  await page.getByText('3 things to do').waitFor();
});
