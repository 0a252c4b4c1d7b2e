import { assetUrl } from '@/domain/origins';

/** Pictures that the local server draws, in the three shapes that screens meet. */
export const pictures = {
  poster: assetUrl('/pictures/posters/neon-harbour/1080x1350.jpg'),
  face: assetUrl('/pictures/faces/gallery.jpg'),
  panorama: assetUrl('/pictures/panoramas/harbour-nights.jpg'),
};
