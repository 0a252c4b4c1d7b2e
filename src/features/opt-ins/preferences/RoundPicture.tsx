import { VexoImage } from '@/ui/foundation/media/VexoImage';
import { BorderRadius, normalize } from '@/ui/foundation/tokens/measures';

export const RoundPicture = ({ uri, size }: { uri: string; size: number }) => (
  <VexoImage
    source={{ uri }}
    style={{ width: normalize(size), height: normalize(size), borderRadius: BorderRadius.MAX }}
  />
);
