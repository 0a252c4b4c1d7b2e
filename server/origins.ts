// Import this file first: the domain library makes constants from these origins when it loads.
import { setWebOrigins } from '@/domain/origins';
import { port } from './settings';

setWebOrigins({
  production: process.env.VEXO_PRODUCTION_ORIGIN || `http://127.0.0.1:${port}`,
  staging: process.env.VEXO_STAGING_ORIGIN || `http://127.0.0.1:${port}`,
  assets: process.env.VEXO_ASSET_ORIGIN,
  development: `http://localhost:${port}`,
});
