import { mapDimensionTokensToPixels } from './dimensions';
import { ds24 } from './ds24';

export { palettes } from './palettes';

/** The token set that the app draws with, and its dimensions in pixels. */
export const tokens = ds24;
export const spacing = mapDimensionTokensToPixels(tokens.spacing);
export const radii = mapDimensionTokensToPixels(tokens.radius);
export const sizes = mapDimensionTokensToPixels(tokens.sizes);
export const iconSizes = mapDimensionTokensToPixels(tokens.iconSizes);
