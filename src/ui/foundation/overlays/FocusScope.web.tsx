import { useEffect, useEffectEvent, useId, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

interface FocusScopeProps {
  onLeave?: () => void;
}

const scopes: HTMLElement[] = [];

const reachable = 'a[href], button, input, select, textarea, [tabindex]';

const stops = (scope: HTMLElement) =>
  Array.from(scope.querySelectorAll<HTMLElement>(reachable)).filter(
    (element) => element.tabIndex >= 0 && !element.hasAttribute('disabled') && element.getClientRects().length > 0,
  );

/** A focus trap: takes the keyboard into the open overlay, keeps it there, leaves on Escape, gives the focus back. */
export function FocusScope({ onLeave }: FocusScopeProps) {
  const marker = useRef<View>(null);
  const id = useId();

  const handleKey = useEffectEvent((event: KeyboardEvent, scope: HTMLElement) => {
    const focused = document.activeElement;
    const isElsewhere = focused && focused !== document.body && !scope.contains(focused);
    if (scopes.at(-1) !== scope || isElsewhere || event.defaultPrevented) return;
    if (event.key === 'Escape') {
      event.preventDefault();
      onLeave?.();
    }
    if (event.key === 'Tab') {
      const all = stops(scope);
      const edge = event.shiftKey ? all[0] : all.at(-1);
      if (focused !== edge && focused !== scope && scope.contains(focused)) return;
      if (focused === scope && !event.shiftKey) return;
      event.preventDefault();
      (event.shiftKey ? all.at(-1) : all[0])?.focus();
    }
  });

  useEffect(() => {
    const here = marker.current as unknown as HTMLElement;
    const scope = here.closest<HTMLElement>('[role=dialog]') ?? (here.parentElement as HTMLElement);
    const before = document.activeElement as HTMLElement | null;
    const listen = (event: KeyboardEvent) => handleKey(event, scope);

    scopes.push(scope);
    // Text fields keep their keys from coming up again, so Escape and Tab are caught on their way down.
    document.addEventListener('keydown', listen, true);
    // The overlay's first heading names it, also when its text changes.
    const nameByTitle = () => {
      const title = scope.querySelector('h1, h2, h3, h4, h5, h6');
      if (!title || scope.ariaLabel) return;
      title.id ||= id;
      scope.setAttribute('aria-labelledby', title.id);
    };
    nameByTitle();
    // The next step of an overlay takes the last one's title away, and the focus that was in it. What changes as one field
    // is left comes before the next has the focus, hence the timer.
    const steps = new MutationObserver(() => {
      nameByTitle();
      setTimeout(() => {
        if (scopes.at(-1) === scope && document.activeElement === document.body) scope.focus({ preventScroll: true });
      });
    });
    steps.observe(scope, { childList: true, subtree: true });
    scope.tabIndex = -1;
    scope.style.outline = 'none';
    // What fades in is hidden for its first frames, and following what slides in would scroll the page.
    let entry = requestAnimationFrame(function enter() {
      if (scope.contains(document.activeElement)) return;
      scope.focus({ preventScroll: true });
      entry = requestAnimationFrame(enter);
    });

    return () => {
      cancelAnimationFrame(entry);
      steps.disconnect();
      scopes.splice(scopes.indexOf(scope), 1);
      document.removeEventListener('keydown', listen, true);
      const focused = document.activeElement;
      if (!focused || focused === document.body || scope.contains(focused)) before?.focus({ preventScroll: true });
    };
  }, [id]);

  return <View ref={marker} style={styles.marker} />;
}

const styles = StyleSheet.create({ marker: { position: 'absolute' } });
