import type { ExpoConfig } from 'expo/config';
import {
  AndroidConfig,
  type ConfigPlugin,
  withAndroidManifest,
  withGradleProperties,
  withMainActivity,
  withProjectBuildGradle,
} from 'expo/config-plugins';

// Every setting comes from the environment; a missing one never stops a build.
const setting = (name: string, otherwise = '') => process.env[name] || otherwise;

const apiUrl = setting('VEXO_API_URL', 'http://localhost:4000');
// Pictures, shared links and the login page come from here. It differs from apiUrl as text, or the build would count
// as a production build.
const productionOrigin = setting('VEXO_PRODUCTION_ORIGIN', 'http://127.0.0.1:4000');
const urlScheme = setting('VEXO_URL_SCHEME', 'vexo');
const packageName = setting('VEXO_APP_ID', 'app.vexo');
const merchantId = setting('VEXO_MERCHANT_ID');
// A phone denies having an app for a scheme that isn't declared.
const probedSchemes = ['sms', 'mailto', 'spotify'];

// What the app itself shows of the web site: a folder's pages, or one page. The others stay in the browser.
const webPaths = [
  ...['/c/', '/discover/', '/e/', '/f/', '/g/', '/magic/', '/p/', '/receipt/', '/s/', '/series/', '/waitlist/'],
  ...['/account', '/explore', '/groups', '/home', '/orders'],
];
const { protocol, host } = new URL(productionOrigin);
const isOnWeb = protocol === 'https:'; // phones ask the web site whether the app may open its links, and ask it safely

// The card reader's library can't be compiled with React Native's older one, nor Expo's modules with the newest.
const kotlinVersion = '2.2.0';

const locationPermission = 'Find events near you, and take card payments at the door';

const intercom = {
  appId: setting('VEXO_INTERCOM_APP_ID'),
  androidApiKey: setting('VEXO_INTERCOM_ANDROID_API_KEY'),
  iosApiKey: setting('VEXO_INTERCOM_IOS_API_KEY'),
};
// The plugin makes the native client start with the app, which it can't without its keys.
const intercomPlugin: ExpoConfig['plugins'] = Object.values(intercom).every(Boolean)
  ? [['@intercom/intercom-react-native', intercom]]
  : [];

// Once added, the plugin uploads the source maps of each release build, and fails the build that can't.
const sentryPlugin: ExpoConfig['plugins'] = process.env.SENTRY_AUTH_TOKEN
  ? [
      [
        '@sentry/react-native/expo',
        { organization: setting('VEXO_SENTRY_ORG', 'vexo'), project: setting('VEXO_SENTRY_PROJECT', 'app') },
      ],
    ]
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
    // Apple grants this to a single app on request. Nothing can be signed that claims it without.
    entitlements: {
      ...(setting('VEXO_TAP_TO_PAY_GRANTED') && { 'com.apple.developer.proximity-reader.payment.acceptance': true }),
    },
    associatedDomains: isOnWeb ? [`applinks:${host}`] : undefined,
    config: { usesNonExemptEncryption: false },
    // Expo's file system reads the free disk space, and comes compiled without the reason that the App Store wants.
    privacyManifests: {
      NSPrivacyAccessedAPITypes: [
        {
          NSPrivacyAccessedAPIType: 'NSPrivacyAccessedAPICategoryDiskSpace',
          NSPrivacyAccessedAPITypeReasons: ['E174.1'],
        },
      ],
    },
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
    googleServicesFile: setting('VEXO_GOOGLE_SERVICES_FILE') || undefined,
    permissions: ['android.permission.CAMERA'],
    intentFilters: isOnWeb
      ? [
          {
            action: 'VIEW',
            autoVerify: true,
            category: ['BROWSABLE', 'DEFAULT'],
            data: webPaths.map((path) => ({
              scheme: 'https',
              host,
              [path.endsWith('/') ? 'pathPrefix' : 'path']: path,
            })),
          },
        ]
      : undefined,
    // Libraries declare these, and the app never asks for them. To notice a screenshot, Android 13 would want the
    // app to read all pictures, which the Play Store allows to few; later versions want nothing.
    blockedPermissions: [
      'READ_CALENDAR',
      'READ_MEDIA_IMAGES',
      'READ_MEDIA_VIDEO',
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
    apiUrl,
    productionOrigin,
    stagingOrigin: setting('VEXO_STAGING_ORIGIN', 'http://127.0.0.1:4000'),
    assetOrigin: setting('VEXO_ASSET_ORIGIN'),
    appVariant: setting('VEXO_APP_VARIANT', 'production'),
    profile: setting('VEXO_PROFILE', apiUrl === productionOrigin ? '' : 'local'),
    urlScheme,
    merchantId,
    appStoreUrl: setting('VEXO_APP_STORE_URL', 'https://apps.apple.com/app/vexo'),
    playStoreUrl: setting('VEXO_PLAY_STORE_URL', `https://play.google.com/store/apps/details?id=${packageName}`),
    doorSalesHelpUrl: setting('VEXO_DOOR_SALES_HELP_URL'),
    sentryDsn: setting('VEXO_SENTRY_DSN'),
    mixpanelKey: setting('VEXO_MIXPANEL_KEY'),
    googlePlacesApiKey: setting('VEXO_GOOGLE_PLACES_API_KEY'),
    supportEmail: setting('VEXO_SUPPORT_EMAIL', 'support@vexo.example'),
    statSigApiKey: setting('VEXO_STATSIG_API_KEY'),
    rudderStackWriteKey: setting('VEXO_RUDDERSTACK_WRITE_KEY'),
    rudderStackDataPlaneUrl: setting('VEXO_RUDDERSTACK_DATA_PLANE_URL'),
    appsFlyerKey: setting('VEXO_APPSFLYER_KEY'),
    appsFlyerAppId: setting('VEXO_APPSFLYER_APP_ID'),
    stripePublishableKey: setting('VEXO_STRIPE_PUBLISHABLE_KEY'),
    stripeBetaPublishableKey: setting('VEXO_STRIPE_BETA_PUBLISHABLE_KEY'),
    stripeDevPublishableKey: setting('VEXO_STRIPE_DEV_PUBLISHABLE_KEY'),
    spotifyClientId: setting('VEXO_SPOTIFY_CLIENT_ID'),
    pushProjectId: setting('VEXO_PUSH_PROJECT_ID'),
    intercomAppId: intercom.appId,
    intercomAndroidApiKey: intercom.androidApiKey,
    intercomIosApiKey: intercom.iosApiKey,
    metaAppId: setting('VEXO_META_APP_ID'),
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
          // A release build reaches a server without a certificate only when it says so.
          usesCleartextTraffic: apiUrl.startsWith('http:'),
          manifestQueries: { intent: probedSchemes.map((scheme) => ({ action: 'VIEW', data: { scheme } })) },
          // The two payment libraries bring the same cipher tables, others the same manifest for servers. A file that
          // comes twice stops the build.
          packagingOptions: { pickFirst: ['org/bouncycastle/**', 'META-INF/versions/9/OSGI-INF/MANIFEST.MF'] },
        },
        // Without scenes an app that was built with Xcode 27 ends itself at launch.
        ios: { deploymentTarget: '16.4', enableSceneSupport: true },
      },
    ],
    ['expo-splash-screen', { backgroundColor: '#000000', image: './assets/splash.png', imageWidth: 160 }],
    'expo-font',
    ['expo-secure-store', { faceIDPermission: false }],
    ['expo-audio', { enableBackgroundPlayback: false, recordAudioAndroid: false }],
    'expo-video',
    // Android closes what lies above the activity that the icon starts: the payment sheet, for who comes back from the
    // bank's app. So the icon starts one of its own.
    ['expo-web-browser', { experimentalLauncherActivity: true }],
    // The app is in English, and its gestures know no mirrored page.
    ['expo-localization', { supportsRTL: false }],
    [
      'expo-image-picker',
      {
        photosPermission: 'Choose pictures for your answers and events',
        cameraPermission: 'Take pictures for your answers and events, scan tickets at the door, or scan a card to pay',
        microphonePermission: 'Record the sound of the videos that you take',
      },
    ],
    [
      'expo-calendar',
      {
        writeOnlyAccess: true,
        calendarPermission: 'Save your events to your calendar', // asked for before iOS 17
        writeOnlyCalendarPermission: 'Save your events to your calendar',
        remindersPermission: false,
      },
    ],
    [
      'expo-contacts',
      {
        contactsPermission:
          'Find your friends, and see which events they go to. For this, your contacts are sent to our server.',
      },
    ],
    [
      'expo-location',
      {
        locationWhenInUsePermission: locationPermission,
        locationAlwaysAndWhenInUsePermission: false,
        locationAlwaysPermission: false,
        // The app never asks. The App Store wants a reason from everybody whose libraries could.
        motionUsagePermission: 'Find events near you while you move',
      },
    ],
    ['expo-notifications', { icon: './assets/push-icon.png' }],
    ...sentryPlugin,
    ['@stripe/stripe-react-native', { merchantIdentifier: merchantId, enableGooglePay: true }],
    [
      '@stripe/stripe-terminal-react-native',
      { appDelegate: true, tapToPayCheck: true, locationWhenInUsePermission: locationPermission },
    ],
    [
      'react-native-nfc-manager',
      { nfcPermission: 'Read tickets and memberships at the door', includeNdefEntitlement: false },
    ],
    // Strict: without the advertising id, and so without waiting for a leave that the app never asks for.
    ['react-native-appsflyer', { shouldUseStrictMode: true }],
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

const { getMainApplicationOrThrow } = AndroidConfig.Manifest;

const withManifestConflictsSolved: ConfigPlugin = (app) =>
  withAndroidManifest(app, (android) => {
    const application = getMainApplicationOrThrow(android.modResults);
    // AppsFlyer's SDK has backup rules of its own. Those of secure-store must hold, or a restored phone reads nothing.
    Object.assign(application.$, { 'tools:replace': 'android:dataExtractionRules,android:fullBackupContent' });
    // Stripe's file provider has the address of the web view's, which then can't take pictures. The app needs no file
    // of Stripe's.
    const provider = { 'android:name': 'com.reactnativestripesdk.StripeFileProvider', 'tools:node': 'remove' };
    Object.assign(application, { provider: [{ $: provider }] });
    return android;
  });

// Android would end an app at Back on its first page if the icon hasn't started that page itself.
const withBackToTheBackground: ConfigPlugin = (app) =>
  withMainActivity(app, (activity) => {
    const { modResults } = activity;
    modResults.contents = modResults.contents.replace('Build.VERSION.SDK_INT <= Build.VERSION_CODES.R', 'isTaskRoot');
    return activity;
  });

const withEnoughMemory: ConfigPlugin = (app) =>
  withGradleProperties(app, (gradle) => {
    for (const entry of gradle.modResults)
      if (entry.type === 'property' && entry.key === 'org.gradle.jvmargs')
        entry.value = '-Xmx4096m -XX:MaxMetaspaceSize=1536m';
    return gradle;
  });

// Some libraries name an older SDK than their own dependencies can be compiled with.
const oneSdkForAll = `
subprojects { library ->
  library.plugins.withId('com.android.library') {
    library.androidComponents.finalizeDsl { it.compileSdk = rootProject.ext.compileSdkVersion }
  }
}
`;

const withOneToolchain: ConfigPlugin = (app) =>
  withProjectBuildGradle(app, (gradle) => {
    const { modResults } = gradle;
    // `kotlinVersion` above only tells libraries the version. This takes the compiler itself.
    modResults.contents = modResults.contents.replace(/(kotlin-gradle-plugin)(?=['"])/, `$1:${kotlinVersion}`);
    if (!modResults.contents.includes(oneSdkForAll)) modResults.contents += oneSdkForAll;
    return gradle;
  });

export default withManifestConflictsSolved(withBackToTheBackground(withEnoughMemory(withOneToolchain(config))));
