import { useState } from 'react';
import { VexoImage } from '@/ui/foundation/media/VexoImage';

/** The flyer of a locked event. It stays hidden until its shape is known, and for ever when it can't be loaded. */
export function LockedFlyer({ uri }: { uri: string }) {
  const [aspectRatio, setAspectRatio] = useState<number>();
  return (
    <VexoImage
      source={{ uri }}
      contentFit="cover"
      onLoad={({ source: { width, height } }) => setAspectRatio(width / height)}
      style={{
        width: '100%',
        maxHeight: '100%',
        aspectRatio: aspectRatio ?? 1,
        borderRadius: 20,
        opacity: aspectRatio ? 1 : 0,
      }}
    />
  );
}
