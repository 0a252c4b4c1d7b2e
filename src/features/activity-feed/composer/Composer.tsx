import { type RefObject, useEffect, useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { ActivityFeedBottomCommentingBar } from './ActivityFeedBottomCommentingBar';

const MAIN_DRAFT = '';

interface Props {
  input: RefObject<TextInput | null>;
  /** The post that is answered; without one the text becomes a comment. */
  threadId?: string;
  /** Resolves to whether the server took the text. */
  onSend: (text: string) => Promise<boolean>;
  avatar?: string | null;
  lightMode: boolean;
  autoFocus: boolean;
  onHeightSet: (height: number) => void;
}

/** Keeps a draft for the feed and one for each thread. They live here so that typing doesn't draw the lists again. */
export function Composer({ input, threadId, onSend, onHeightSet, ...bar }: Props) {
  const [drafts, setDrafts] = useState<Record<string, string | undefined>>({});
  const key = threadId ?? MAIN_DRAFT;
  const text = drafts[key] ?? '';
  const setText = (draft: string) => setDrafts((all) => ({ ...all, [key]: draft }));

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
    if (!(await onSend(text))) setDrafts((all) => ({ ...all, [key]: all[key] || text }));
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
