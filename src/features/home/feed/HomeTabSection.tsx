/*
 * Puts a title, an optional description and an optional button above a section's content. A press
 * handler decides the header's form: with one, the texts and the button both run it after a light
 * haptic; without one, there are only the texts.
 */
import { ArrowRight } from 'lucide-react-native';
import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { Icon } from '@/ui/foundation/icons/Icon';
import { Row } from '@/ui/foundation/layout/stacks';
import { haptic } from '@/ui/foundation/press/haptics';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Text } from '@/ui/foundation/text/Text';

interface HeaderProps {
  title: string;
  description?: string;
  onPress?: () => void;
  showButton?: boolean;
  buttonText?: string;
}

/** The titled frame of every part of the home feed. */
export const HomeTabSection = ({ children, ...header }: PropsWithChildren<HeaderProps>) => (
  <View className="gap-3 pt-8">
    <HomeTabSectionHeader {...header} />
    <View>{children}</View>
  </View>
);

function HomeTabSectionHeader({ title, description, onPress, showButton, buttonText }: HeaderProps) {
  // The title is shown in lower case, while the button's label keeps it as given.
  const texts = (
    <>
      <Text role="heading" className="font-display text-xl">
        {title.toLowerCase()}
      </Text>
      {!!description && <Text className="font-display text-sm opacity-60">{description}</Text>}
    </>
  );
  // `showButton` has no effect without a press handler, since this returns first.
  if (!onPress) return <View>{texts}</View>;

  const press = () => {
    haptic('light');
    onPress();
  };
  return (
    <Row align="end" justify="between">
      <Pressable role="button" onPress={press} className="shrink active:opacity-80">
        {texts}
      </Pressable>
      {showButton && <HomeTabSectionHeaderButton text={buttonText} title={title} onPress={press} />}
    </Row>
  );
}

type ButtonProps = { text?: string; title: string; onPress: () => void };

/**
 * A text of 'All' on 'Trending' is read out as 'All: Trending', which tells the buttons of several
 * sections apart. The negative margin cancels the padding, so the larger touch area takes no room
 * in the row.
 */
const HomeTabSectionHeaderButton = ({ text, title, onPress }: ButtonProps) => (
  <Pressable
    role="button"
    aria-label={`${text}: ${title}`}
    hitSlop={10}
    onPress={onPress}
    className="-m-3 flex-row items-center gap-1 p-3 active:opacity-80"
  >
    <Text className="text-sm">{text}</Text>
    <Icon as={ArrowRight} size={14} />
  </Pressable>
);
