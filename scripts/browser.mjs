import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';

const NAMES = [
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
  'chrome.exe',
  'msedge.exe',
];
const PLACES = [
  ...(process.env.PATH ?? '').split(delimiter).flatMap(folder => NAMES.map(name => join(folder, name))),
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  'C:\\Program Files\\Google\\Chrome\\Application\\chrome.exe',
];

/** The path of a browser that the journeys can control, if there is one. */
const findBrowser = () => process.env.CHROME_PATH || PLACES.find(existsSync);

/** Installs Debian's packages, where there are any. */
function install(packages) {
  if (process.getuid?.() !== 0 || !existsSync('/usr/bin/apt-get')) return;
  console.log(`Installing ${packages}.`);
  spawnSync(`apt-get update -q && apt-get install -qy ${packages}`, { shell: true, stdio: 'ignore' });
}

/** Finds a browser, and installs one if it is missing. */
export function browserPath() {
  if (!findBrowser()) install('chromium');
  const found = findBrowser();
  if (!found) throw new Error('Install Chromium or Chrome, or name its program in the variable CHROME_PATH.');
  return found;
}

/** Firefox and Safari's engine, as Debian has them. */
const OTHERS = { 'firefox-esr': 'firefox-esr', WebKitWebDriver: 'webkit2gtk-driver', 'xvfb-run': 'xvfb' };

/** Installs the browsers that only `npm run browsers` needs, if they are missing. */
export function installOtherBrowsers() {
  const findMissing = () =>
    Object.keys(OTHERS)
      .filter(program => !spawnSync('which', [program]).stdout?.length)
      .map(program => OTHERS[program])
      .join(' ');
  const missing = findMissing();
  if (missing) install(missing);
  if (findMissing()) throw new Error(`Install ${missing}. These are packages of Debian.`);
}
