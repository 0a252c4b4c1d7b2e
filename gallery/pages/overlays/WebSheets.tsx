/*
 * Opens one small built-in page in two forms of WebViewModal, one with default settings and one
 * with its own snap point and header. A single state says which of them is open, and both share
 * the callbacks that report and clear it.
 */
import { useState } from 'react';
import { WebViewModal } from '@/ui/controls/web-sheet/WebViewModal';
import { Button } from '@/ui/foundation/press/Button';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { useReport } from '../../report';
import { Specimen } from '../../Specimen';

/**
 * Encoding keeps the markup intact within the URL: `<` becomes %3C and a line break %0A. The
 * page's button posts 'closeWebView' to its parent window.
 */
const page = `data:text/html,${encodeURIComponent(`
  <body style="margin:0;padding:80px 24px;font:18px sans-serif;background:white">
    <h1>A web page</h1>
    <button style="font-size:18px;padding:12px" onclick="parent.postMessage('closeWebView', '*')">Close</button>
  </body>`)}`;

export function WebSheets() {
  const report = useReport();
  // One value instead of two flags, so the two modals cannot be open together; undefined means
  // neither.
  const [shown, setShown] = useState<'plain' | 'lower'>();
  const close = () => {
    report('onClose');
    setShown(undefined);
  };
  // Clears the state without calling close, so the panel shows "onMessage" with its text when the
  // page asked for it.
  const receive = (message: string) => {
    report('onMessage', message);
    setShown(undefined);
  };
  return (
    <Specimen name="WebViewModal">
      <Button onPress={() => setShown('plain')}>Usual height</Button>
      <Button onPress={() => setShown('lower')}>90%, with a header, closed by a tap outside</Button>
      <WebViewModal title="Page" uri={page} isOpen={shown === 'plain'} onClose={close} onMessage={receive} />
      <WebViewModal
        title="Page"
        uri={page}
        snapPoints={['90%']}
        dismissOnTapOutside
        isOpen={shown === 'lower'}
        onClose={close}
        onMessage={receive}
      >
        <WebViewModal.Header>
          <Paragraph variants={['black', 'center', 'margin']}>Header</Paragraph>
        </WebViewModal.Header>
      </WebViewModal>
    </Specimen>
  );
}
