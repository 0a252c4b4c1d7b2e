// The app's entry imports this first: the domain library makes constants from these origins when it loads.
import { setWebOrigins } from '@/domain/origins';
import { settings } from './settings';

setWebOrigins({
  production: settings.productionOrigin,
  staging: settings.stagingOrigin,
  api: settings.apiUrl,
  assets: settings.assetOrigin,
});
