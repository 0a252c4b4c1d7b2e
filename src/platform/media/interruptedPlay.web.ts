// expo-video leaves the promise of `play()` alone, so a video that goes away while it starts, or that can't be
// loaded, would count as an unhandled failure.
const media = globalThis.HTMLMediaElement?.prototype;
const play = media?.play;
if (play)
  media.play = function () {
    const started = play.call(this);
    started.catch(() => {});
    return started;
  };

export {};
