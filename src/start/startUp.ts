import * as SplashScreen from 'expo-splash-screen';
import { LogBox } from 'react-native';
import { configureReanimatedLogger, ReanimatedLogLevel } from 'react-native-reanimated';
import { settings } from '@/platform/device/settings';
import { limitFilmCache } from '@/platform/media/filmCache';
import { getFormattedEnvironment } from '@/services/environment';
import { splashOptions } from '@/services/navigation/SplashScreenManager';
import { mount } from '@/services/telemetry/sentry';

// Runs once, before the first screen, in this order.

SplashScreen.preventAutoHideAsync().catch((error) =>
  console.warn('[SplashScreen] preventAutoHideAsync failed globally:', error),
);
mount({ sentry: { dsn: settings.sentryDsn, environment: getFormattedEnvironment() } });
LogBox.ignoreLogs(['BSON', 'VolumeManager', 'Constants.manifest', /expo-constants/, /native module .* is null/i]);
SplashScreen.setOptions(splashOptions);
limitFilmCache();
configureReanimatedLogger({ level: ReanimatedLogLevel.warn, strict: false });
