import { useState } from 'react';
import { DEFAULT_ACCOUNT_AVI } from '@/domain/media/defaultPictures';
import { VexoImage } from '@/ui/foundation/media/VexoImage';

/** Who wrote something. A picture that can't be loaded gives way to the default one. */
export function ActivityFeedAvatar({ uri, size = 36 }: { uri?: string | null; size?: number }) {
  const [failedUri, setFailedUri] = useState<typeof uri>();
  const shownUri = uri && uri !== failedUri ? uri : DEFAULT_ACCOUNT_AVI;
  return (
    <VexoImage
      source={{ uri: shownUri }}
      transformOptions={{ width: 192 }}
      recyclingKey={shownUri}
      // The failed address is kept, not the shown one: if the default failed too, the two would take turns for ever.
      onError={() => setFailedUri(uri)}
      style={{ width: size, height: size, borderRadius: size / 2 }}
    />
  );
}
