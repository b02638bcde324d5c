import assert from 'node:assert/strict';
import { checkAccessibility } from './accessibility';
import { settled, signedIn } from './app';
import { journey } from './journey';

journey(
  'Ada finds out what a scan costs, comes back to the same place, and searches for another',
  async () => {
    const page = await signedIn('ada');
    await page.getByRole('link', { name: 'Benefits' }).first().click();
    await page.getByText('Primary care visit').waitFor();
    await settled(page);
    await checkAccessibility(page);

    await page.getByRole('tab', { name: 'Ben' }).click();
    await page.getByText('$1,500').waitFor();
    await page.getByRole('combobox', { name: /^Category/ }).click();
    await page.getByRole('radio', { name: 'Imaging' }).click();

    const scan = page.getByRole('link', { name: /^MRI of the elbow/ });
    while (!(await scan.isVisible())) {
      await page
        .getByRole('link', { name: / of the / })
        .last()
        .hover();
      await page.mouse.wheel(0, 400);
      await settled(page);
    }
    await scan.scrollIntoViewIfNeeded();
    await settled(page);
    const before = await scan.boundingBox();
    await scan.click();
    await page.getByText('At an outpatient center').waitFor();
    await page.getByRole('dialog', { name: 'App Feedback' }).waitFor();
    await page.getByRole('button', { name: 'No' }).click();
    await page.getByText(/asks us for approval/).waitFor();
    await page.getByRole('button', { name: 'More about MRI of the elbow' }).click();
    await page.getByText(/what we answered/).waitFor();
    await settled(page);
    await checkAccessibility(page);
    await page.getByRole('button', { name: 'Close' }).click();
    await page.getByRole('button', { name: 'Back' }).click();
    await settled(page);
    assert.deepEqual(await scan.boundingBox(), before);

    await page.getByLabel('Search, such as X-ray').fill('mri heart');
    await page.getByRole('option', { name: /^MRI of the heart/ }).waitFor();
    await settled(page);
    await checkAccessibility(page);
  },
);
