import { useEffect, useState } from 'react';

interface Props {
  from: number;
  to: number;
  /** Writes every value on the way, which is rarely a whole number. */
  format: (value: number) => string;
  durationMs?: number;
}

const easeOutCubic = (progress: number) => 1 - (1 - progress) ** 3;

/** A number that runs to its value. It stands inside a text. */
export function CountingNumber({ from, to, format, durationMs = 1500 }: Props) {
  const [progress, setProgress] = useState(0);
  const isStill = from === to;
  useEffect(() => {
    if (isStill) return;
    const start = performance.now();
    let frame = requestAnimationFrame(function step() {
      const passed = Math.min((performance.now() - start) / durationMs, 1);
      setProgress(passed);
      if (passed < 1) frame = requestAnimationFrame(step);
    });
    return () => cancelAnimationFrame(frame);
  }, [isStill, durationMs]);

  return format(from + (to - from) * easeOutCubic(progress));
}
