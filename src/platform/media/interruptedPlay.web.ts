// The video library leaves the promise of `play()` alone, so a video that goes away while it starts, or that can't be
// loaded, would count as an unhandled failure.
globalThis.addEventListener?.('unhandledrejection', (event) => {
  const { name, message } = event.reason ?? {};
  const isInterrupted = name === 'AbortError' && /play\(\)/.test(message);
  if (isInterrupted || (name === 'NotSupportedError' && /source/.test(message))) event.preventDefault();
});

export {};
