import { z } from 'zod';

/** An id that organizers paste from their advertising account. */
const trackingId = (pattern?: RegExp, message?: string) =>
  z
    .string()
    .trim()
    .refine((id) => !id || !pattern || pattern.test(id), message)
    .transform((id) => id || null)
    .nullish();

export const googleAdsConversionLabelSchema = z.object({
  action: z.enum(['view_item', 'add_to_cart', 'begin_checkout', 'purchase']),
  label: z
    .string()
    .trim()
    .regex(/^[\w-]+$/, 'Conversion label must be alphanumeric'),
});

export const trackingPixelsSchema = z.object({
  fbPixelId: trackingId(/^\d+$/, 'Facebook Pixel ID should be numbers only, no special characters or dashes'),
  ttPixelId: trackingId(/^[a-z\d]+$/i, 'Invalid TikTok Pixel ID format'),
  ga4MeasurementId: trackingId(/^G-[a-z\d]+$/i, 'Must follow the format: G-XXXXXXXXXX'),
  googleAdsConversionId: trackingId(/^\d+$/, 'Conversion ID should be numbers only, no special characters or dashes'),
  googleAdsConversionLabels: z.array(googleAdsConversionLabelSchema).optional(),
  gtmContainerId: trackingId(),
});
