import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import { Page } from '@/shell/page/Page';
import { BackButton } from '@/ui/controls/header/BackButton';
import { VexoSwitch } from '@/ui/controls/labeled-switch/VexoSwitch';
import { PageScrollView } from '@/ui/controls/page-lists/PageScrollView';
import { LabeledInputPreview } from '@/ui/controls/settings/LabeledInputPreview';
import { Header } from '@/ui/foundation/text/Header';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { useDebugConfig, useSetDebugValue } from './DebugContext';

/** Nothing in the app leads here: it opens by its link. */
export function DebugSettings() {
  const { push } = useSafeRouter();
  const config = useDebugConfig();
  const setDebugValue = useSetDebugValue();
  const [hasChanged, setChanged] = useState(false);

  function change(flag: string, value: boolean) {
    setChanged(true);
    setDebugValue(flag, value).catch(() => {}); // the switch keeps the stored value
  }

  return (
    <Page leftIcon={<BackButton />}>
      <PageScrollView contentContainerStyle={styles.content}>
        <Header variants={['h2']}>Debug Settings</Header>
        <LabeledInputPreview label="Api Url" onPress={() => push('/account/accountSettings/changeApiUrl')} />
        {config ? (
          Object.entries(config).map(([flag, value]) => (
            <View key={flag} style={styles.flag}>
              <Header variants={['h4']} style={styles.name}>
                {flag}
              </Header>
              <VexoSwitch aria-label={flag} value={value} onChange={(next) => change(flag, next)} />
            </View>
          ))
        ) : (
          <Paragraph variants={['center', 'error']}>No debug settings found</Paragraph>
        )}
        {hasChanged && (
          <Paragraph variants={['center', 'bold']}>Changes will take effect on the next app launch</Paragraph>
        )}
      </PageScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { gap: Spacing.L, paddingTop: Spacing.L, paddingHorizontal: Spacing.L },
  flag: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacing.M,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: Colors.grey,
  },
  name: { flexShrink: 1, minWidth: 0 },
});
