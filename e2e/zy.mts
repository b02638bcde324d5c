import { mkdirSync } from 'node:fs';
import { openApp, settled, signedIn, signIn } from './app';
const address = 'http://localhost:4112';
const out = '/tmp/messages/x/';
mkdirSync(out, { recursive: true });
async function walk(name: string, member: string, view: any, f: (t: any) => Promise<void>) {
  const page = await openApp({ address, ...view });
  if (view.wide) await page.setViewportSize({ width: 1180, height: 820 });
  if (view.before) await view.before(page);
  await signIn(page, member);
  let n = 0;
  const shot = async () => { await settled(page); await page.screenshot({ path: `${out}${name}${++n}.png` }); };
  const press = (text: string | RegExp) => page.getByLabel(text).or(page.getByText(text)).filter({ visible: true }).and(page.locator(':not([inert], [inert] *)')).first().click({ timeout: 8000 });
  try { await f({ page, shot, press }); } catch (e) { console.log(name, String(e).slice(0, 300)); await shot(); }
  console.log(name, (await page.pageErrors()).map(String), (await page.consoleMessages()).filter(m => m.type() === 'error').map(m => m.text()).slice(0, 4));
  await page.context().close();
}
const unverified = (page: any) => page.route('**/dashboard/config*', async (route: any) => { const answer = await route.fetch(); const json = await answer.json(); json.email.verified = false; await route.fulfill({ json }); });

await walk('email', 'ada', { before: unverified, path: '/open/messageCenter-frog' }, async ({ page, shot, press }) => { await press('Maybe later'); await shot(); });
await walk('fay', 'fay', { }, async ({ shot, press, page }) => { await press('Claims'); await page.getByRole('link', { name: /\$/ }).first().click(); await settled(page); const no = page.getByRole('dialog').getByText('No'); if (await no.count()) await no.first().click(); await shot(); await press('Ask a question'); await shot(); });
await walk('fay-support', 'fay', { }, async ({ shot, press, page }) => { await press('Support'); await shot(); });
await walk('wide', 'carl', { wide: true }, async ({ shot, press, page }) => { await press('Messages'); await shot(); await page.getByRole('link', { name: /Member Services/ }).nth(3).click(); await shot(); await press('Options'); await shot(); });
await walk('tablet', 'carl', { size: 'tablet' }, async ({ shot, press, page }) => { await press('Messages'); await shot(); await press('Write a message'); await shot(); });
await walk('carl', 'carl', { }, async ({ shot, press, page }) => {
  await press('Messages'); await shot();
  await press('Filter'); await shot(); await page.getByRole('dialog').getByText('Unread').click(); await press('Apply'); await shot();
});
await walk('widefrog', 'ada', { path: '/open/messageCenter-frog', wide: true }, async ({ shot, press, page }) => { await page.getByRole('link', { name: /MRI/ }).click(); await shot(); });
process.exit();
