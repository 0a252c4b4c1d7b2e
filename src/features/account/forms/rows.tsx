import { Children, type ComponentProps, isValidElement, type PropsWithChildren } from 'react';
import { View } from 'react-native';
import { LabeledSwitch } from '@/ui/controls/labeled-switch/LabeledSwitch';
import { LabeledInputPreview } from '@/ui/controls/settings/LabeledInputPreview';
import { SettingsDivider, SettingsItem, SettingsSection } from '@/ui/controls/settings/SettingsSection';

/** Puts a line between neighbours. */
export const Rows = ({ children }: PropsWithChildren) =>
  Children.toArray(children)
    .filter(isValidElement)
    .map((row, index) => (
      <View key={row.key}>
        {index > 0 && <SettingsDivider />}
        {row}
      </View>
    ));

export const Section = ({ title, children }: PropsWithChildren<{ title: string }>) => (
  <SettingsSection title={title}>
    <Rows>{children}</Rows>
  </SettingsSection>
);

export const PreviewRow = (preview: ComponentProps<typeof LabeledInputPreview>) => (
  <SettingsItem>
    <LabeledInputPreview {...preview} />
  </SettingsItem>
);

export const SwitchRow = (labeled: ComponentProps<typeof LabeledSwitch>) => (
  <SettingsItem>
    <LabeledSwitch {...labeled} />
  </SettingsItem>
);
