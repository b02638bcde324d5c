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

/** Finds a browser, and installs one if it is missing and Debian's packages are available. */
export function browserPath() {
  if (!findBrowser() && process.getuid?.() === 0 && existsSync('/usr/bin/apt-get')) {
    console.log('Installing Chromium.');
    spawnSync('apt-get update -q && apt-get install -qy chromium', { shell: true, stdio: 'ignore' });
  }
  const found = findBrowser();
  if (!found) throw new Error('Install Chromium or Chrome, or name its program in the variable CHROME_PATH.');
  return found;
}
