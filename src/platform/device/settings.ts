import Constants from 'expo-constants';

/** The build settings of `app.config.ts`. A setting that the build left out is an empty text. */
export type Settings = Record<
  | 'apiUrl'
  | 'productionOrigin'
  | 'stagingOrigin'
  | 'assetOrigin'
  | 'appVariant'
  | 'profile'
  | 'urlScheme'
  | 'merchantId'
  | 'appStoreUrl'
  | 'playStoreUrl'
  | 'doorSalesHelpUrl'
  | 'sentryDsn'
  | 'mixpanelKey'
  | 'googlePlacesApiKey'
  | 'supportEmail'
  | 'statSigApiKey'
  | 'rudderStackWriteKey'
  | 'rudderStackDataPlaneUrl'
  | 'appsFlyerKey'
  | 'appsFlyerAppId'
  | 'stripePublishableKey'
  | 'stripeBetaPublishableKey'
  | 'stripeDevPublishableKey'
  | 'pushProjectId'
  | 'spotifyClientId'
  | 'intercomAppId'
  | 'intercomAndroidApiKey'
  | 'intercomIosApiKey'
  | 'metaAppId',
  string
>;

const extra: Partial<Settings> = Constants.expoConfig?.extra ?? {};

export const settings = new Proxy({} as Settings, {
  get: (_, name) => extra[name as keyof Settings] ?? '',
});
