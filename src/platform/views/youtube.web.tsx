import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { YouTubeProps } from './youtubeProps';

const ORIGIN = 'https://www.youtube-nocookie.com';
const ASK_MS = 500;

/** The player in a frame. It answers only when it really is the player: a frame that shows an error has loaded too. */
export function YouTube({ videoId, height, cornerRadius, isInSight, onReady }: YouTubeProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const [hasAnswered, setHasAnswered] = useState(false);
  const hear = useEffectEvent(({ source }: MessageEvent) => {
    if (hasAnswered || source !== frame.current?.contentWindow) return;
    setHasAnswered(true);
    onReady?.();
  });
  // To any origin: a frame that is still empty has none, and a browser would complain.
  const tell = useEffectEvent((message: object) =>
    frame.current?.contentWindow?.postMessage(JSON.stringify(message), '*'),
  );

  useEffect(() => {
    const listen = (event: MessageEvent) => hear(event);
    const page = frame.current?.ownerDocument.defaultView; // tests have none
    page?.addEventListener('message', listen);
    return () => page?.removeEventListener('message', listen);
  }, []);

  // The frame loads before the player in it listens.
  useEffect(() => {
    if (hasAnswered) return;
    const timer = setInterval(() => tell({ event: 'listening' }), ASK_MS);
    return () => clearInterval(timer);
  }, [hasAnswered]);

  useEffect(() => {
    if (!isInSight) tell({ event: 'command', func: 'pauseVideo', args: [] });
  }, [isInSight]);

  return (
    <iframe
      ref={frame}
      title="YouTube video"
      src={`${ORIGIN}/embed/${encodeURIComponent(videoId)}?enablejsapi=1&playsinline=1`}
      allow="encrypted-media; fullscreen; picture-in-picture"
      referrerPolicy="strict-origin-when-cross-origin"
      style={{ width: '100%', height, border: 0, borderRadius: cornerRadius }}
    />
  );
}
