import { checkAccessibility } from './accessibility';
import { settled, signedIn } from './app';
import { journey } from './journey';

for (const size of ['phone', 'tablet'] as const)
  journey(`Ada arranges a call with a nurse, and moves it (${size})`, async () => {
    const page = await signedIn('ada', { size });
    const press = (role: 'link' | 'button' | 'tab' | 'radio', name: string | RegExp) =>
      page.getByRole(role, { name, disabled: false }).first().click();
    const arrange = async () => {
      await page.getByText('When should we call you?').waitFor();
      await press('radio', /^\d+:\d+ [AP]M$/);
      await press('button', /^Next$/);
      await page.getByText(/^We’ll call \(202\) 555-0101 on /).waitFor();
    };
    await press('link', 'My care');
    await press('tab', 'Health');
    await press('link', /^Schedule a nurse call/);
    await page.getByText('A nurse who knows you').waitFor();
    await settled(page);
    await checkAccessibility(page);
    // The second time, she already has a call.
    await press('button', /^(Schedule a call|Change or cancel)/);
    await arrange();
    await checkAccessibility(page);
    await press('button', 'Schedule a call');
    await page.getByText('Your call is scheduled').waitFor();
    await checkAccessibility(page);

    await press('link', /^Move the call/);
    await page.getByText('Cancel the call').waitFor();
    await checkAccessibility(page);
    await arrange();
    await press('button', 'Schedule a call');
    await press('button', 'Back to nurse calls');
    await page.getByText('A nurse will call you').waitFor();
    await press('button', 'Back');
    await press('tab', 'Home');
    await page.getByText('A nurse will call you').waitFor();
  });
