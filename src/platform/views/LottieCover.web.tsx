import { DotLottieReact, setWasmUrl } from '@lottiefiles/dotlottie-react';
import player from '@lottiefiles/dotlottie-web/dist/dotlottie-player.wasm';
import type { AnimationObject } from 'lottie-react-native';

// The Lottie player would fetch this file from a public CDN.
setWasmUrl(player);

/** lottie-react-native ignores "cover" in a browser, so its player is used directly. */
export const LottieCover = ({ source }: { source: AnimationObject }) => (
  <DotLottieReact
    data={{ ...source }}
    autoplay
    layout={{ fit: 'cover', align: [0.5, 0.5] }}
    style={{ position: 'absolute', inset: 0 }}
  />
);
