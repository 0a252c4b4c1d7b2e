/*
 * Shows a shareable link in its usual state, while loading and without its two buttons, then the
 * ratio that `useAspectRatio` gives for a known picture. The import is renamed to `Link` because
 * the component exported here has the same name.
 */
import { ShareableLink as Link } from '@/shell/sharing/ShareableLink';
import { useAspectRatio } from '@/ui/foundation/media/useAspectRatio';
import { ToastProvider } from '@/ui/foundation/overlays/Toast';
import { Text } from '@/ui/foundation/text/Text';
import { Specimen } from '../../Specimen';

const LINK = 'http://localhost:4000/e/neon-harbour?t=a-rather-long-tracking-link';

export function ShareableLink() {
  return (
    <ToastProvider>
      <Specimen name="ShareableLink">
        <Link link={LINK} />
      </Specimen>
      <Specimen name="Loading">
        <Link link={LINK} isLoading />
      </Specimen>
      <Specimen name="Without buttons">
        <Link link={LINK} isCopyable={false} isShareable={false} />
      </Specimen>
      <Specimen name="useAspectRatio">
        <Ratio />
      </Specimen>
    </ToastProvider>
  );
}

/**
 * Encoding keeps the quotes, spaces and angle brackets of the markup from breaking the data URL.
 * The picture needs no network, and its stated size makes the expected ratio 300 / 200 = 1.5.
 */
const PICTURE = `data:image/svg+xml,${encodeURIComponent('<svg xmlns="http://www.w3.org/2000/svg" width="300" height="200"/>')}`;

function Ratio() {
  const { aspectRatio } = useAspectRatio({ img: PICTURE });
  return <Text>300 by 200 is {aspectRatio}</Text>;
}
