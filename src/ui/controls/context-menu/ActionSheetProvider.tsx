import { type ActionSheetProviderRef, ActionSheetProvider as LibraryProvider } from '@expo/react-native-action-sheet';
import { createRef, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

export const actionSheetRef = createRef<ActionSheetProviderRef>();

/** The library's provider stands beside the app: with each sheet Android would take all that it holds off the screen. */
export const ActionSheetProvider = ({ children }: PropsWithChildren) => (
  <>
    {children}
    <View style={styles.beside}>
      <LibraryProvider ref={actionSheetRef}>
        <View />
      </LibraryProvider>
    </View>
  </>
);

const styles = StyleSheet.create({ beside: { position: 'absolute' } });
