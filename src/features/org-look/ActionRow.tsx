import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import type { PermissionKey } from '@/domain/groups/permissions';
import { RequirePermissions } from '@/features/permissions/RequirePermissions';
import { type MixpanelEvent, useMixpanel } from '@/services/telemetry/useMixpanel';
import { LabeledInputPreview } from '@/ui/controls/settings/LabeledInputPreview';
import { SettingsDivider, SettingsItem, SettingsSection } from '@/ui/controls/settings/SettingsSection';

/** A panel of actions. Any of them may be hidden, so each brings the line above it, and the first one's is cut off. */
export const ActionPanel = ({ children }: PropsWithChildren) => (
  <SettingsSection className="overflow-hidden">
    <View className="-mt-px">{children}</View>
  </SettingsSection>
);

export const PanelRow = ({ children }: PropsWithChildren) => (
  <>
    <SettingsDivider />
    <SettingsItem>{children}</SettingsItem>
  </>
);

interface Props {
  label: string;
  value?: string;
  onPress: () => void;
  mixpanelParams?: MixpanelEvent;
  /** The right that the action takes, for the organization and the event of the route. */
  requires?: PermissionKey;
}

export function ActionRow({ label, value, onPress, mixpanelParams, requires }: Props) {
  const { trackEvent } = useMixpanel();
  const press = () => {
    if (mixpanelParams) void trackEvent(mixpanelParams);
    onPress();
  };
  const row = (
    <PanelRow>
      <LabeledInputPreview label={label} value={value} onPress={press} />
    </PanelRow>
  );

  if (!requires) return row;
  return (
    <RequirePermissions usePathParams requiredPermissions={[requires]}>
      {() => row}
    </RequirePermissions>
  );
}
