import { Fragment } from 'react';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import { LabeledSwitch } from '@/ui/controls/labeled-switch/LabeledSwitch';
import { LabeledInputPreview } from '@/ui/controls/settings/LabeledInputPreview';
import { SettingsDivider, SettingsItem, SettingsSection } from '@/ui/controls/settings/SettingsSection';
import type { Group } from '../kit/EditableGroup';
import { useSubmitUpdateGroupSettings } from '../kit/useSubmitUpdateGroupSettings';

export function GroupProfileSettingsPagelinks({ group }: { group: Group }) {
  const { push } = useSafeRouter();
  return (
    <SettingsSection title="Profile Settings">
      {rowsOf(group).map(({ page, ...row }) => (
        <Fragment key={page}>
          <SettingsItem>
            <LabeledInputPreview {...row} onPress={() => push(`/groups/${group._id}/settings/${page}`)} />
          </SettingsItem>
          <SettingsDivider />
        </Fragment>
      ))}
      <SettingsItem>
        <AttendeeCountSwitch group={group} />
      </SettingsItem>
    </SettingsSection>
  );
}

function rowsOf({ name, contactEmail, contactPhone, socials }: Group) {
  const contacts = buildLabelString([
    { label: 'Email', value: contactEmail },
    { label: 'Phone', value: contactPhone },
  ]);
  const platforms = buildLabelString([
    { label: 'Instagram', value: socials.instagram },
    { label: 'X', value: socials.twitter },
    { label: 'LinkedIn', value: socials.linkedIn },
    { label: 'Website', value: socials.website },
  ]);
  return [
    { page: 'org-name', label: 'Organization Name', value: name },
    { page: 'contact-info', label: 'Contact Info', value: contacts },
    { page: 'social-media', label: 'Social Media', value: platforms },
    { page: 'org-description', label: 'Organization Description' },
    { page: 'custom-links', label: 'Custom Links' },
  ] as const;
}

/** Names what is filled in, such as "Email, Phone". */
const buildLabelString = (items: { label: string; value?: string | null }[]) =>
  items.flatMap(({ label, value }) => (value ? label : [])).join(', ') || 'None Chosen';

function AttendeeCountSwitch({ group }: { group: Group }) {
  const { mutate, wish } = useSubmitUpdateGroupSettings(group._id);
  return (
    <LabeledSwitch
      label="Display Number of Attendees"
      value={wish?.displayAttendeeCount ?? group.displayAttendeeCount ?? false}
      onChange={(displayAttendeeCount) => mutate({ displayAttendeeCount })}
    />
  );
}
