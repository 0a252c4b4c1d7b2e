/*
 * Plays one bundled film in two players side by side, once it has a cached address. Until then the
 * loading text or the error message appears in their place, while the buttons are there
 * throughout.
 */
import { useState } from 'react';
import { Row } from '@/ui/foundation/layout/stacks';
import { useCachedVideo } from '@/ui/foundation/media/useCachedVideo';
import { VexoVideo } from '@/ui/foundation/media/VexoVideo';
import { Button } from '@/ui/foundation/press/Button';
import { Text } from '@/ui/foundation/text/Text';
import { useReport } from '../../report';
import { Specimen } from '../../Specimen';

/**
 * Metro resolves this path when bundling, so it must stay a literal string.
 */
const film = require('../../../assets/welcome/welcome.mp4');
/**
 * Without as const, overflow would widen to string and no longer fit the style type.
 */
const frame = { height: 320, borderRadius: 12, overflow: 'hidden' } as const;

export function Videos() {
  const report = useReport();
  const { cachedUri, isLoading, error } = useCachedVideo(film);
  const [shouldPlay, setPlaying] = useState(true);
  const [isMuted, setMuted] = useState(true);
  // Both buttons act on the first player only; the second is always muted and gets no shouldPlay.
  return (
    <Specimen name="VexoVideo: contain and cover">
      {isLoading && <Text>Loading</Text>}
      {error && <Text>{error.message}</Text>}
      {cachedUri && (
        <Row>
          <VexoVideo
            source={{ uri: cachedUri }}
            style={[frame, { flex: 1 }]}
            shouldPlay={shouldPlay}
            isMuted={isMuted}
            isLooping
            onLoadStart={() => report('onLoadStart')}
            onPlaybackStatusUpdate={(status) => report('status', status)}
          />
          <VexoVideo source={{ uri: cachedUri }} style={[frame, { flex: 1 }]} contentFit="cover" isMuted />
        </Row>
      )}
      <Row>
        <Button onPress={() => setPlaying(!shouldPlay)}>{shouldPlay ? 'Pause' : 'Play'}</Button>
        <Button variant="outline" onPress={() => setMuted(!isMuted)}>
          {isMuted ? 'Sound on' : 'Sound off'}
        </Button>
      </Row>
    </Specimen>
  );
}
