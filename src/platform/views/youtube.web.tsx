import { useEffect, useEffectEvent, useRef } from 'react';
import type { YouTubeProps } from './youtubeProps';

const ORIGIN = 'https://www.youtube-nocookie.com';

/** The player in a frame. It answers only when it really is the player: a frame that shows an error has loaded too. */
export function YouTube({ videoId, height, cornerRadius, onReady }: YouTubeProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const hear = useEffectEvent(({ source }: MessageEvent) => {
    if (source === frame.current?.contentWindow) onReady?.();
  });

  useEffect(() => {
    const listen = (event: MessageEvent) => hear(event);
    const page = frame.current?.ownerDocument.defaultView; // tests have none
    page?.addEventListener('message', listen);
    return () => page?.removeEventListener('message', listen);
  }, []);

  return (
    <iframe
      ref={frame}
      title="YouTube video"
      src={`${ORIGIN}/embed/${encodeURIComponent(videoId)}?enablejsapi=1&playsinline=1`}
      onLoad={() => frame.current?.contentWindow?.postMessage('{"event":"listening"}', ORIGIN)}
      allow="encrypted-media; fullscreen; picture-in-picture"
      referrerPolicy="strict-origin-when-cross-origin"
      style={{ width: '100%', height, border: 0, borderRadius: cornerRadius }}
    />
  );
}
