import type { ExpoConfig } from 'expo/config';
import { withProjectBuildGradle } from 'expo/config-plugins';

// Every setting comes from the environment; a missing one never stops a build.
const setting = (name: string, otherwise = '') => process.env[`VEXO_${name}`] || otherwise;

const localServer = 'http://localhost:4000';
const urlScheme = setting('URL_SCHEME', 'vexo');
const packageName = 'app.vexo';
const merchantId = setting('MERCHANT_ID', 'merchant.app.vexo');
// A phone denies having an app for a scheme that isn't declared.
const probedSchemes = ['sms', 'mailto', 'spotify'];

// The card reader's library can't be compiled with React Native's older one, nor Expo's modules with the newest.
const kotlinVersion = '2.2.0';

const locationPermission = 'Find events near you, and take card payments at the door';

const intercom = {
  appId: setting('INTERCOM_APP_ID'),
  androidApiKey: setting('INTERCOM_ANDROID_API_KEY'),
  iosApiKey: setting('INTERCOM_IOS_API_KEY'),
};
// The plugin makes the native client start with the app, which it can't without its keys.
const intercomPlugin: ExpoConfig['plugins'] = Object.values(intercom).every(Boolean)
  ? [['@intercom/intercom-react-native', intercom]]
  : [];

const config: ExpoConfig = {
  name: 'Vexo',
  slug: 'vexo',
  version: '1.0.0',
  // Spotify answers to the second.
  scheme: [urlScheme, packageName],
  orientation: 'portrait',
  userInterfaceStyle: 'dark',
  backgroundColor: '#000000',
  icon: './assets/icon.png',
  ios: {
    bundleIdentifier: packageName,
    buildNumber: '1.0.1',
    supportsTablet: false,
    entitlements: { 'com.apple.developer.proximity-reader.payment.acceptance': true },
    infoPlist: {
      LSApplicationQueriesSchemes: probedSchemes,
      // A long press on a picture in a web page offers this, and iOS ends an app that doesn't say why.
      NSPhotoLibraryAddUsageDescription: 'Save pictures from web pages that you open here',
    },
  },
  android: {
    package: packageName,
    versionCode: 1,
    // Without it Android issues no push token.
    googleServicesFile: setting('GOOGLE_SERVICES_FILE') || undefined,
    permissions: ['android.permission.CAMERA'],
    // Libraries declare these, and the app never asks for them.
    blockedPermissions: [
      'READ_CALENDAR',
      'READ_MEDIA_IMAGES',
      'RECORD_AUDIO',
      'SYSTEM_ALERT_WINDOW',
      'WRITE_CALENDAR',
      'WRITE_CONTACTS',
    ].map((name) => `android.permission.${name}`),
    adaptiveIcon: { foregroundImage: './assets/adaptive-icon.png', backgroundColor: '#000000' },
  },
  web: { bundler: 'metro', output: 'single', favicon: './assets/favicon.png' },
  experiments: { reactCompiler: true },
  extra: {
    apiUrl: setting('API_URL', localServer),
    // Pictures, shared links and the login page come from these. They differ from apiUrl as text, or the build
    // would count as a production build.
    productionOrigin: setting('PRODUCTION_ORIGIN', 'http://127.0.0.1:4000'),
    stagingOrigin: setting('STAGING_ORIGIN', 'http://127.0.0.1:4000'),
    appVariant: setting('APP_VARIANT', 'production'),
    profile: setting('PROFILE', 'local'),
    urlScheme,
    merchantId,
    appStoreUrl: setting('APP_STORE_URL', 'https://apps.apple.com/app/vexo'),
    playStoreUrl: setting('PLAY_STORE_URL', `https://play.google.com/store/apps/details?id=${packageName}`),
    doorSalesHelpUrl: setting('DOOR_SALES_HELP_URL'),
    sentryDsn: setting('SENTRY_DSN'),
    mixpanelKey: setting('MIXPANEL_KEY'),
    googlePlacesApiKey: setting('GOOGLE_PLACES_API_KEY'),
    supportEmail: setting('SUPPORT_EMAIL', 'support@vexo.example'),
    statSigApiKey: setting('STATSIG_API_KEY'),
    rudderStackWriteKey: setting('RUDDERSTACK_WRITE_KEY'),
    rudderStackDataPlaneUrl: setting('RUDDERSTACK_DATA_PLANE_URL'),
    appsFlyerKey: setting('APPSFLYER_KEY'),
    appsFlyerAppId: setting('APPSFLYER_APP_ID'),
    stripePublishableKey: setting('STRIPE_PUBLISHABLE_KEY'),
    stripeBetaPublishableKey: setting('STRIPE_BETA_PUBLISHABLE_KEY'),
    stripeDevPublishableKey: setting('STRIPE_DEV_PUBLISHABLE_KEY'),
    spotifyClientId: setting('SPOTIFY_CLIENT_ID'),
    pushProjectId: setting('PUSH_PROJECT_ID'),
    intercomAppId: intercom.appId,
    intercomAndroidApiKey: intercom.androidApiKey,
    intercomIosApiKey: intercom.iosApiKey,
    metaAppId: setting('META_APP_ID'),
  },
  plugins: [
    [
      'expo-router',
      {
        root: process.env.VEXO_ROUTES ?? 'src/routes',
        sitemap: false,
      },
    ],
    [
      'expo-build-properties',
      {
        android: {
          minSdkVersion: 26,
          kotlinVersion,
          manifestQueries: { intent: probedSchemes.map((scheme) => ({ action: 'VIEW', data: { scheme } })) },
        },
        ios: { deploymentTarget: '16.4' },
      },
    ],
    ['expo-splash-screen', { backgroundColor: '#000000', image: './assets/splash.png', imageWidth: 160 }],
    'expo-font',
    ['expo-secure-store', { faceIDPermission: false }],
    ['expo-audio', { enableBackgroundPlayback: false, recordAudioAndroid: false }],
    'expo-video',
    'expo-web-browser',
    'expo-localization',
    [
      'expo-image-picker',
      {
        photosPermission: 'Choose pictures for your answers and events',
        cameraPermission: 'Take pictures for your answers and events, scan tickets at the door, or scan a card to pay',
        microphonePermission: 'Record the sound of the videos that you take',
      },
    ],
    ['expo-calendar', { calendarPermission: 'Save your events to your calendar', remindersPermission: false }],
    ['expo-contacts', { contactsPermission: 'Find your friends, and see which events they go to' }],
    [
      'expo-location',
      {
        locationWhenInUsePermission: locationPermission,
        locationAlwaysAndWhenInUsePermission: false,
        locationAlwaysPermission: false,
        motionUsagePermission: false,
      },
    ],
    'expo-notifications',
    [
      '@sentry/react-native/expo',
      { organization: setting('SENTRY_ORG', 'vexo'), project: setting('SENTRY_PROJECT', 'app') },
    ],
    ['@stripe/stripe-react-native', { merchantIdentifier: merchantId, enableGooglePay: true }],
    [
      '@stripe/stripe-terminal-react-native',
      { appDelegate: true, tapToPayCheck: true, locationWhenInUsePermission: locationPermission },
    ],
    [
      'react-native-nfc-manager',
      { nfcPermission: 'Read tickets and memberships at the door', includeNdefEntitlement: false },
    ],
    ['react-native-appsflyer', {}],
    ...intercomPlugin,
    [
      'react-native-share',
      {
        ios: ['instagram', 'instagram-stories', 'fb', 'facebook-stories', 'snapchat'],
        android: ['com.instagram.android', 'com.facebook.katana', 'com.snapchat.android'],
      },
    ],
  ],
};

// The property above only tells libraries the version. This takes the compiler itself.
export default withProjectBuildGradle(config, (gradle) => {
  const { modResults } = gradle;
  modResults.contents = modResults.contents.replace(/(kotlin-gradle-plugin)(?=['"])/, `$1:${kotlinVersion}`);
  return gradle;
});
