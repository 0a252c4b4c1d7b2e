// The video library leaves the promise of `play()` alone, so a video that goes away while it starts would count as an
// unhandled failure.
globalThis.addEventListener?.('unhandledrejection', (event) => {
  if (event.reason?.name === 'AbortError' && /play\(\)/.test(event.reason.message)) event.preventDefault();
});

export {};
