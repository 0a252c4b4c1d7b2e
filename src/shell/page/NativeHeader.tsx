import { useNavigation } from 'expo-router';
import { type ReactNode, useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { BackButton } from '@/ui/controls/header/BackButton';
import { Header } from '@/ui/foundation/text/Header';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Spacing } from '@/ui/foundation/tokens/measures';

type Props = Pick<
  HeaderOptions,
  'headerLeft' | 'headerRight' | 'hideBackButton' | 'headerTransparent' | 'useParentNavigation'
> & { headerTitle?: ReactNode };

/** Draws nothing itself: it sets the navigator's header. */
export function NativeHeader({ headerTitle, headerLeft, headerRight, ...options }: Props) {
  useSetHeaderOptions({
    ...options,
    headerTitle:
      typeof headerTitle === 'string' && headerTitle ? (
        <Paragraph variants={['semibold', 'medium']} numberOfLines={1} allowFontScaling={false}>
          {headerTitle}
        </Paragraph>
      ) : (
        headerTitle || undefined
      ),
    headerLeft: headerLeft || undefined,
    headerRight: headerRight || undefined,
  });
  return null;
}

interface HeaderOptions {
  title?: string;
  headerTitle?: ReactNode;
  headerBackground?: ReactNode;
  headerLeft?: ReactNode;
  headerRight?: ReactNode;
  hideBackButton?: boolean;
  headerTransparent?: boolean;
  useParentNavigation?: boolean;
}

const action = (children: ReactNode) => () => <View style={styles.action}>{children}</View>;

/** Sets the native header of the screen, or of the stack around it, before the screen is painted. */
function useSetHeaderOptions({
  title = ' ',
  headerTitle,
  headerBackground,
  headerLeft,
  headerRight,
  hideBackButton = false,
  headerTransparent = false,
  useParentNavigation = false,
}: HeaderOptions) {
  const own = useNavigation();
  const navigation = (useParentNavigation && own.getParent()) || own;

  useLayoutEffect(() => {
    const left = headerLeft ?? (hideBackButton ? undefined : <BackButton />);
    navigation.setOptions({
      // A browser's header draws an arrow of its own when `headerLeft` is unset.
      headerLeft: left ? action(left) : () => null,
      headerRight: headerRight ? action(headerRight) : undefined,
      headerBackground: headerBackground ? () => headerBackground : undefined,
      headerTitle: () => headerTitle ?? <Header variants={['h5']}>{title}</Header>,
      headerTransparent,
    });
  }, [title, headerTitle, headerBackground, headerLeft, headerRight, hideBackButton, headerTransparent, navigation]);
}

const styles = StyleSheet.create({
  action: { flexDirection: 'row', gap: Spacing.XS, alignItems: 'center', justifyContent: 'center', minWidth: 35 },
});
