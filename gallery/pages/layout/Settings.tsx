/*
 * Lays out a settings page from sections, items and dividers, with LabeledInputPreview as the row
 * content. Presses only send a name to the report; nothing is edited or stored. The rows cover a
 * short and a long value, a subtitle, a custom icon, a row without a press handler and skeletons
 * with and without a label.
 */
import { Pencil } from 'lucide-react-native';
import { LabeledInputPreview } from '@/ui/controls/settings/LabeledInputPreview';
import {
  SettingsDivider,
  SettingsItem,
  SettingsSection,
  SettingsSectionContent,
} from '@/ui/controls/settings/SettingsSection';
import { Stack } from '@/ui/foundation/layout/stacks';
import { Text } from '@/ui/foundation/text/Text';
import { Colors } from '@/ui/foundation/tokens/colors';
import { useReport } from '../../report';

export function Settings() {
  const report = useReport();
  // Dividers are placed by hand between items, so n items take n - 1 of them: four rows under
  // Account have three, two under Loading have one, and the untitled section has none. A new row
  // needs its own SettingsItem and a divider next to it. The row that can't be changed differs
  // from the others in leaving out onPress. The final panel uses SettingsSectionContent without a
  // section around it and brings its own margin and padding.
  return (
    <Stack align="stretch" gap={6} className="bg-black py-4">
      <SettingsSection title="Account">
        <SettingsItem>
          <LabeledInputPreview label="Name" value="Ada" onPress={() => report('Name')} />
        </SettingsItem>
        <SettingsDivider />
        <SettingsItem>
          <LabeledInputPreview
            label="E-mail"
            value="a.very.long.address@somewhere.example.com"
            onPress={() => report('E-mail')}
          />
        </SettingsItem>
        <SettingsDivider />
        <SettingsItem>
          <LabeledInputPreview label="Can't be changed" value="Here" />
        </SettingsItem>
        <SettingsDivider />
        <SettingsItem>
          <LabeledInputPreview
            label="Own icon"
            icon={<Pencil size={14} color={Colors.secondary} />}
            onPress={() => report('icon')}
          />
        </SettingsItem>
      </SettingsSection>
      <SettingsSection>
        <SettingsItem>
          <LabeledInputPreview
            label="Payouts"
            subtitle="Every Friday, when there is something to pay out"
            value="Weekly"
            onPress={() => report('Payouts')}
          />
        </SettingsItem>
      </SettingsSection>
      <SettingsSection title="Loading">
        <SettingsItem>
          <LabeledInputPreview.Skeleton label="Name" />
        </SettingsItem>
        <SettingsDivider />
        <SettingsItem>
          <LabeledInputPreview.Skeleton />
        </SettingsItem>
      </SettingsSection>
      <SettingsSectionContent className="mx-3 p-4">
        <Text className="text-white">A panel alone</Text>
      </SettingsSectionContent>
    </Stack>
  );
}
