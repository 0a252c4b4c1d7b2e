import { ArrowUp } from 'lucide-react-native';
import { type Ref, useImperativeHandle, useRef } from 'react';
import { TextInput, View } from 'react-native';
import { MAX_COMMENT_LENGTH } from '@/domain/events/activityFeed';
import { ActivityFeedColors } from '@/features/event-look/ActivityFeedColors';
import { useGrowingField } from '@/platform/input/useGrowingField';
import { FieldReach } from '@/ui/foundation/forms/FieldReach';
import { Icon } from '@/ui/foundation/icons/Icon';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { cn } from '@/ui/foundation/tokens/cn';
import { Colors } from '@/ui/foundation/tokens/colors';
import { MAX_FONT_SCALE } from '@/ui/foundation/tokens/measures';
import { ActivityFeedAvatar } from '../ActivityFeedAvatar';

export interface TextInputBarProps {
  ref?: Ref<TextInput>;
  lightMode: boolean;
  avatar?: string | null;
  placeholderText: string;
  text: string;
  setText: (text: string) => void;
  onSubmit: () => void;
  autoFocus?: boolean;
}

type Props = TextInputBarProps & { onHeightSet: (height: number) => void };

export function ActivityFeedTextInputBar(props: Props) {
  const { ref, lightMode, avatar, placeholderText, text, setText, onSubmit, autoFocus, onHeightSet } = props;
  const input = useRef<TextInput>(null);
  useImperativeHandle(ref, () => input.current as TextInput);
  const growing = useGrowingField(input);
  return (
    <View
      className="flex-row items-end gap-3 px-4 py-3"
      onLayout={({ nativeEvent }) => onHeightSet(nativeEvent.layout.height)}
    >
      <FieldReach field={input} />
      <ActivityFeedAvatar uri={avatar} />
      <TextInput
        {...growing}
        ref={input}
        value={text}
        onChangeText={setText}
        maxLength={MAX_COMMENT_LENGTH}
        aria-label={placeholderText}
        placeholder={placeholderText}
        placeholderTextColor={Colors.greyLight}
        autoFocus={autoFocus}
        spellCheck
        keyboardAppearance={lightMode ? 'light' : 'dark'}
        maxFontSizeMultiplier={MAX_FONT_SCALE}
        className={cn(
          'max-h-[100px] min-h-[25px] flex-1 self-center p-0 font-sans text-base outline-none',
          ActivityFeedColors.getTextColorClassName(lightMode),
        )}
      />
      {text !== '' && (
        <Pressable
          role="button"
          aria-label="Send"
          onPress={onSubmit}
          className={cn(
            'size-9 items-center justify-center rounded-full active:opacity-70',
            ActivityFeedColors.getIconBackgroundColorClassName(lightMode),
          )}
        >
          <Icon as={ArrowUp} size={16} strokeWidth={2} className={ActivityFeedColors.getIconClassName(lightMode)} />
        </Pressable>
      )}
    </View>
  );
}
