import { type Control, useController } from 'react-hook-form';
import { View } from 'react-native';
import { z } from 'zod';
import { BottomSheetTextInput } from '@/ui/foundation/sheets/BottomSheet';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Spacing } from '@/ui/foundation/tokens/measures';

export const newGroupSchema = z.object({ groupName: z.string().trim().min(1).max(50) });

interface Props {
  control: Control<z.input<typeof newGroupSchema>>;
  onSubmit: () => void;
}

export function CreateNewGroup({ control, onSubmit }: Props) {
  const { field } = useController({ control, name: 'groupName' });
  return (
    <View style={{ gap: Spacing.M, paddingHorizontal: Spacing.S }}>
      <Paragraph role="heading" variants="medium">
        Name your organization to continue
      </Paragraph>
      <Paragraph variants={['small', 'grey', 'italic']}>
        Your organization is the brand or group that is hosting your event. You can change your organization name later.
      </Paragraph>
      <BottomSheetTextInput
        aria-label="Organization name"
        placeholder="My Organization Name"
        value={field.value}
        onChangeText={field.onChange}
        onSubmitEditing={onSubmit}
        autoCapitalize="words"
        returnKeyType="done"
        autoFocus
      />
    </View>
  );
}
