// Makes the projects for Android and iOS, and so runs every config plugin, and reads in them what no other step would
// notice before a phone does. In a copy: making them edits package.json.
import { spawnSync } from 'node:child_process';
import fs from 'node:fs';
import os from 'node:os';
import path from 'node:path';

const copy = fs.mkdtempSync(path.join(os.tmpdir(), 'vexo-native-'));
for (const name of ['app.config.ts', 'react-native.config.js', 'package.json', 'assets'])
  if (fs.existsSync(name)) fs.cpSync(name, path.join(copy, name), { recursive: true });
fs.symlinkSync(path.resolve('node_modules'), path.join(copy, 'node_modules'));

const settings = { VEXO_APP_ID: 'app.vexo', VEXO_PRODUCTION_ORIGIN: 'https://vexo.example', SENTRY_AUTH_TOKEN: '' };
const run = (command, args, options) =>
  spawnSync(command, args, { cwd: copy, env: { ...process.env, ...settings }, encoding: 'utf8', ...options });

function read(file) {
  const whole = path.join(copy, file);
  return fs.existsSync(whole) ? fs.readFileSync(whole, 'utf8') : '';
}

/** The libraries that the project links, as its own build asks for them. */
function linked(platform) {
  const autolinking = ['--eval', "require('expo/bin/autolinking')", 'expo-modules-autolinking', 'react-native-config'];
  const { stdout } = run('node', ['--no-warnings', ...autolinking, '--json', '--platform', platform]);
  return Object.keys(JSON.parse(stdout).dependencies);
}

function findFaults() {
  const manifest = read('android/app/src/main/AndroidManifest.xml');
  const activity = read('android/app/src/main/java/app/vexo/MainActivity.kt');
  const gradle = read('android/build.gradle');
  const properties = read('android/gradle.properties');
  const plist = read('ios/Vexo/Info.plist');
  const entitlements = read('ios/Vexo/Vexo.entitlements');
  const codeReader = 'react-native-vision-camera-barcode-scanner';
  const uploads = read('android/app/build.gradle') + read('ios/Vexo.xcodeproj/project.pbxproj');

  const holds = {
    'Android merges the backup rules of secure-store and AppsFlyer':
      / tools:replace="android:dataExtractionRules,android:fullBackupContent"/.test(manifest),
    'Android gives web pages the camera': /StripeFileProvider" tools:node="remove"/.test(manifest),
    'Android opens links of the web site': /autoVerify="true".*host="vexo.example" android:pathPrefix="\/magic\//s.test(
      manifest,
    ),
    'Android leaves a payment open when the app is reached by its icon':
      /^(?:(?!LAUNCHER).)*BrowserLauncherActivity".*LAUNCHER/s.test(manifest),
    'Android sends the app to the background at Back on its first page': /if \(isTaskRoot\)/.test(activity),
    'Android has an icon for push messages': /default_notification_icon/.test(manifest),
    'Android compiles with the Kotlin that the card reader needs': /kotlin-gradle-plugin:2\.[2-9]/.test(gradle),
    'Android compiles all libraries with one SDK': /finalizeDsl/.test(gradle),
    'Android has memory for a release build': /MaxMetaspaceSize=1536m/.test(properties),
    'Android packs files that two libraries bring': /pickFirsts=org\/bouncycastle\/\*\*,META-INF/.test(properties),
    'Android links the reader of codes': linked('android').includes(codeReader),
    'iOS leaves it out, or no simulator could run the app': !linked('ios').includes(codeReader),
    'iOS can be signed without what Apple grants by hand': !/proximity-reader|in-app-payments/.test(entitlements),
    'iOS opens links of the web site': /applinks:vexo.example/.test(entitlements),
    'iOS starts the app that Xcode 27 has built': /UIApplicationSceneManifest/.test(plist),
    'iOS asks to add to the calendar, and not to read it':
      /NSCalendarsWriteOnlyAccess/.test(plist) && !/NSCalendarsFullAccess/.test(plist),
    'iOS says why it may ask for motion data': /NSMotionUsageDescription/.test(plist),
    'iOS says why the app reads the free disk space': /CategoryDiskSpace.*E174\.1/s.test(
      read('ios/Vexo/PrivacyInfo.xcprivacy'),
    ),
    'iOS answers the question for encryption': /ITSAppUsesNonExemptEncryption/.test(plist),
    'iOS waits for no leave to track': /RNAppsFlyerStrictMode=true/.test(read('ios/Podfile')),
    'Release builds need no account for crash reports': uploads !== '' && !/sentry/i.test(uploads),
  };
  return Object.keys(holds).filter((what) => !holds[what]);
}

const { status } = run('npx', ['expo', 'prebuild', '--no-install'], { stdio: 'inherit' });
const faults = status === 0 ? findFaults() : ['The projects can be made'];
fs.rmSync(copy, { recursive: true });
for (const fault of faults) console.error(`Not so: ${fault}`);
process.exit(faults.length ? 1 : 0);
