import assert from 'node:assert/strict';
import { execSync } from 'node:child_process';
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

// Writes the native projects into the current folder, and checks what they tell phones about the app.

const DOMAIN = 'members.example.com';
execSync('npx expo prebuild --no-install', {
  env: { ...process.env, APP_LINKS_DOMAIN: DOMAIN },
  stdio: 'inherit',
});

const files = ['ios', 'android'].flatMap(project =>
  readdirSync(project, { recursive: true }).map(path => join(project, path)),
);
const read = ending =>
  readFileSync(
    files.find(path => path.endsWith(join(ending))),
    'utf8',
  );
const all = (text, pattern) => [...text.matchAll(pattern)].map(([, found]) => found).sort();

const manifest = read('main/AndroidManifest.xml');
assert.deepEqual(
  all(manifest, /<uses-permission android:name="android\.permission\.(\w+)"(?! tools:node="remove")/g),
  [
    'ACCESS_COARSE_LOCATION',
    'ACCESS_FINE_LOCATION',
    'INTERNET',
    'USE_BIOMETRIC',
    'USE_FINGERPRINT',
    'VIBRATE',
    'WRITE_EXTERNAL_STORAGE',
  ],
  'Android asks for other things than the app needs.',
);
const [queries] = all(manifest, /<queries>(.*?)<\/queries>/gs);
for (const told of ['"tel"', '"mailto"']) assert.ok(queries.includes(told), `Web pages can't open ${told}.`);
for (const told of [
  `android:host="${DOMAIN}"`,
  'default_notification_icon',
  'allowBackup="false"',
  '|fontScale|',
  'camera.autofocus" android:required="false"',
])
  assert.ok(manifest.includes(told), `Android isn't told of ${told}.`);

assert.match(
  read('gradle.properties'),
  /^android\.enableMinifyInReleaseBuilds=false$/m,
  'Android releases may lack code for PDFs.',
);

assert.match(
  read('android/build.gradle'),
  /force\("androidx\.core:core:1\.17/,
  'Android 10 finds no fingerprint.',
);

// These make the iPhone's Files app show members' saved files, in a folder with the app's name.
for (const key of ['UIFileSharingEnabled', 'LSSupportsOpeningDocumentsInPlace'])
  assert.match(read('Info.plist'), new RegExp(`<key>${key}</key>\\s*<true/>`), `An iPhone lacks ${key}.`);

// Without scenes, apps that are built with today's Xcode end at their start.
assert.match(read('Info.plist'), /<key>UIApplicationSceneManifest<\/key>/, 'An iPhone would end the app.');

// Stores ask for a reason for everything that the linked code could ask for, also if the app never does.
const reason = /^\s*(?:<key>|")?(NS\w+UsageDescription)\b/gm;
const reasons = all(read('Info.plist'), reason);
assert.deepEqual(
  reasons,
  [
    'CalendarsFullAccess',
    'Calendars',
    'Camera',
    'FaceID',
    'LocationAlwaysAndWhenInUse',
    'LocationWhenInUse',
    'Motion',
    'PhotoLibraryAdd',
    'PhotoLibrary',
    'RemindersFullAccess',
    'Reminders',
  ].map(use => `NS${use}UsageDescription`),
  'An iPhone is told of other uses than the linked code has.',
);
assert.deepEqual(all(read('es.lproj/InfoPlist.strings'), reason), reasons, 'A reason is missing in Spanish.');
assert.ok(read('.entitlements').includes(`applinks:${DOMAIN}`), "An iPhone doesn't know the plan's links.");

const linkedTo = platform =>
  execSync(`npx expo-modules-autolinking resolve --platform ${platform} --json`, { encoding: 'utf8' });
const [onApple, onAndroid] = ['apple', 'android'].map(linkedTo);
assert.match(onApple, /"PassModule"/, 'An iPhone gets no ID card into its wallet.');
assert.match(onAndroid, /\.WalletModule"/, 'An Android gets no ID card into its wallet.');
const open = 'shows members’ pages in the list of open apps.';
assert.match(onApple, /"CoverSubscriber"/, `An iPhone ${open}`);
assert.match(onAndroid, /\.CoverPackage"/, `An Android ${open}`);
console.log('Both native projects say what the app needs, and no more.');
