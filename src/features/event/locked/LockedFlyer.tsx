import { useState } from 'react';
import { VexoImage } from '@/ui/foundation/media/VexoImage';

/** Stays hidden until its shape is known, and for ever when it can't be had. */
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
