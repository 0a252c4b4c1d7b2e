import { HeaderHeightContext } from 'expo-router/react-navigation';
import { useContext } from 'react';
import { KeyboardAvoidingView, type KeyboardAvoidingViewProps, StyleSheet } from 'react-native';
import { usePlatform } from '@/ui/foundation/layout/usePlatform';
import { GlobalColors } from '@/ui/foundation/tokens/colors';

interface Props extends KeyboardAvoidingViewProps {
  /** Counts in the navigator's header above the view. */
  isHeaderAware?: boolean;
  backgroundColor?: string;
}

/** Fills a form screen and stays clear of the on-screen keyboard. */
export function VexoKeyboardAvoidingView({
  isHeaderAware = true,
  backgroundColor = GlobalColors.background,
  keyboardVerticalOffset = 0,
  style,
  ...view
}: Props) {
  const { isIOS } = usePlatform();
  const headerHeight = useContext(HeaderHeightContext) ?? 0;
  return (
    <KeyboardAvoidingView
      behavior={isIOS ? 'padding' : 'height'}
      keyboardVerticalOffset={keyboardVerticalOffset + (isHeaderAware ? headerHeight : 0)}
      style={[styles.screen, { backgroundColor }, style]}
      {...view}
    />
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, height: '100%', justifyContent: 'space-between' } });
