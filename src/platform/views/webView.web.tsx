import { useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import type { WebViewProps } from './webViewProps';

const FILL = { flex: 1, width: '100%', border: 0 } as const;

/** A frame. The page in it posts its messages to the parent window, where those of other pages arrive too. */
export function WebView({ uri, title, onMessage, onLoad, onError }: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const receive = useEffectEvent(({ source, data, origin }: MessageEvent) => {
    if (source === frame.current?.contentWindow && typeof data === 'string') onMessage?.(data, origin);
  });

  // What fades out is moved in the document, which makes a browser load the frame's first page again.
  useLayoutEffect(() => {
    const shown = frame.current;
    return () => shown?.style.setProperty('visibility', 'hidden');
  }, []);

  useEffect(() => {
    const listen = (event: MessageEvent) => receive(event);
    window.addEventListener('message', listen);
    return () => window.removeEventListener('message', listen);
  }, []);

  return <iframe ref={frame} title={title} src={uri} onLoad={() => reach(uri).then(onLoad, onError)} style={FILL} />;
}

/** A frame also counts the browser's own error page as loaded, so its server is asked whether it is there. */
const reach = (uri: string) => fetch(uri, { method: 'HEAD', mode: 'no-cors', cache: 'no-store' });
