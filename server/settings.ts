export const port = Number(process.env.PORT || 4000);
export const appOrigin = process.env.VEXO_APP_ORIGIN || 'http://localhost:8081';
export const isDevelopment = process.env.NODE_ENV !== 'production';
export const hasPaymentProvider = !!process.env.VEXO_STRIPE_SECRET_KEY;
export const googlePlacesKey = process.env.VEXO_GOOGLE_PLACES_API_KEY;
export const supportEmail = process.env.VEXO_SUPPORT_EMAIL || 'support@vexo.example';
export const intercomSecret = process.env.VEXO_INTERCOM_SECRET || undefined;
