import { type RefObject, useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { ActivityFeedBottomCommentingBar } from './ActivityFeedBottomCommentingBar';

/** Texts that could not be sent, by feed and thread. Who has left by then finds them on the way back. */
const unsent = new Map<string, Unsent[]>();
type Unsent = { text: string };

interface Props {
  input: RefObject<TextInput | null>;
  /** Names the feed and who writes in it. */
  feedId: string;
  /** The post that is answered; without one the text becomes a comment. */
  threadId?: string;
  /** The post that was answered until it was deleted. */
  lostThreadId?: string;
  /** Resolves to whether the server took the text. */
  onSend: (text: string) => Promise<boolean>;
  avatar?: string | null;
  lightMode: boolean;
  autoFocus: boolean;
  onHeightSet: (height: number) => void;
}

/** Keeps a draft for the feed and one for each thread. They live here so that typing doesn't draw the lists again. */
export function Composer({ input, feedId, threadId, lostThreadId, onSend, onHeightSet, ...bar }: Props) {
  const [drafts, setDrafts] = useState<Record<string, string | undefined>>({});
  const [failed, setFailed] = useState(() => Object.fromEntries(unsent));
  const placeOf = (thread?: string) => [feedId, thread].join(' ');
  const place = placeOf(threadId);
  const draft = drafts[place];
  // What failed waits for who is writing something else.
  const returned = draft === undefined ? failed[place]?.[0] : undefined;
  const text = draft ?? returned?.text ?? '';

  function changeFailed(change: (texts: Unsent[]) => Unsent[]) {
    unsent.set(place, change(unsent.get(place) ?? []));
    setFailed(Object.fromEntries(unsent));
  }
  function setText(typed: string) {
    if (returned) changeFailed((texts) => texts.filter((one) => one !== returned));
    setDrafts((all) => ({ ...all, [place]: typed }));
  }

  // A reply whose post is gone goes on in the feed's own field. What was begun there waits until it is sent.
  const [feed, lost] = [placeOf(), placeOf(lostThreadId)];
  const isHomeless = lost !== feed && !!(drafts[lost] || failed[lost]?.length);
  const moveToFeed = useEffectEvent(() => {
    const typed = [drafts[lost], drafts[feed]].flatMap((text) => (text ? { text } : []));
    unsent.set(feed, [...typed, ...(unsent.get(lost) ?? []), ...(unsent.get(feed) ?? [])]);
    unsent.delete(lost);
    setFailed(Object.fromEntries(unsent));
    setDrafts((all) => ({ ...all, [lost]: undefined, [feed]: undefined }));
  });
  useLayoutEffect(() => {
    if (isHomeless) moveToFeed();
  }, [isHomeless]);

  // A second press can come before the emptied field is on the screen.
  const isSent = useRef(false);
  useEffect(() => {
    isSent.current = false;
  });

  async function submit() {
    if (isSent.current || !text.trim()) return;
    isSent.current = true;
    setText('');
    input.current?.blur();
    const isTaken = await onSend(text);
    if (!isTaken) changeFailed((texts) => [...texts, { text }]);
    setDrafts((all) => ({ ...all, [place]: all[place] || undefined }));
  }

  return (
    <ActivityFeedBottomCommentingBar
      {...bar}
      ref={input}
      placeholderText={threadId ? 'Add a reply' : 'Add a comment'}
      text={text}
      setText={setText}
      onSubmit={submit}
      onBottomCommentingBarHeightSet={onHeightSet}
    />
  );
}
