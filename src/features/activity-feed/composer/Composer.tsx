import { type RefObject, useSyncExternalStore } from 'react';
import type { TextInput } from 'react-native';
import { readDraft, subscribeToDrafts, writeDraft } from '../state/drafts';
import { ActivityFeedBottomCommentingBar } from './ActivityFeedBottomCommentingBar';

interface Props {
  input: RefObject<TextInput | null>;
  eventId: string;
  viewerId?: string;
  /** The post that is answered; without one the text becomes a comment. */
  threadId?: string;
  /** Resolves to whether the server took the text. */
  onSend: (text: string) => Promise<boolean>;
  avatar?: string | null;
  lightMode: boolean;
  autoFocus: boolean;
  onHeightSet: (height: number) => void;
}

/** The field of the feed, or of the open thread. It reads its draft itself, so that typing doesn't draw the lists again. */
export function Composer({ input, eventId, viewerId, threadId, onSend, onHeightSet, ...bar }: Props) {
  const field = { eventId, viewerId, threadId };
  const text = useSyncExternalStore(subscribeToDrafts, () => readDraft(field));

  async function submit() {
    const sent = readDraft(field); // a second press may come before the emptied field is on the screen
    if (!sent.trim()) return;
    writeDraft(field, '');
    input.current?.blur();
    if (await onSend(sent)) return;
    const typedSince = readDraft(field);
    writeDraft(field, typedSince ? `${sent}\n${typedSince}` : sent);
  }

  return (
    <ActivityFeedBottomCommentingBar
      {...bar}
      ref={input}
      placeholderText={threadId ? 'Add a reply' : 'Add a comment'}
      text={text}
      setText={(typed) => writeDraft(field, typed)}
      onSubmit={submit}
      onBottomCommentingBarHeightSet={onHeightSet}
    />
  );
}
