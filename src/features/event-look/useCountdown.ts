import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useAppHasEnteredFromBackground } from '@/shell/navigation/useAppHasEnteredFromBackground';

type Countdown = { initialSeconds: number; onComplete?: () => void };

const twoDigits = (number: number) => String(number).padStart(2, '0');

function describe(remaining: number) {
  const minutes = Math.floor(remaining / 60);
  const seconds = remaining % 60;
  const shownMinutes = remaining === 0 ? '00' : minutes;
  return {
    minutes,
    seconds,
    totalSecondsRemaining: remaining,
    isComplete: remaining === 0,
    displayString: `${shownMinutes} : ${twoDigits(seconds)}`,
    displayStringCondensed: `${shownMinutes}:${twoDigits(seconds)}`,
  };
}

/** Counts down by the clock: a timer that fires late, or a screen left for a while, loses nothing. */
export function useCountdown({ initialSeconds, onComplete }: Countdown) {
  const [count, setCount] = useState({ from: initialSeconds, remaining: initialSeconds });
  const deadline = useRef<number>(undefined);
  const hasEnded = useRef(false);

  const show = useEffectEvent((seconds: number) => {
    setCount({ from: initialSeconds, remaining: seconds });
    if (seconds > 0 || hasEnded.current) return;
    hasEnded.current = true;
    onComplete?.();
  });

  const recount = useEffectEvent(() => {
    if (deadline.current === undefined) return initialSeconds;
    const seconds = Math.max(0, Math.floor((deadline.current - Date.now()) / 1000));
    show(seconds);
    return seconds;
  });

  // This effect comes before the one that starts the count, or the first focus would take a second off it.
  useAppHasEnteredFromBackground({ onEntered: () => recount() });

  useEffect(() => {
    hasEnded.current = false;
    deadline.current = Date.now() + initialSeconds * 1000;
    show(initialSeconds);
    if (initialSeconds === 0) return;
    const timer = setInterval(() => recount() || clearInterval(timer), 1000);
    return () => clearInterval(timer);
  }, [initialSeconds]);

  // A new number counts from its first render: until its effect has run, the old count would say that the time is up.
  return describe(count.from === initialSeconds ? count.remaining : initialSeconds);
}
