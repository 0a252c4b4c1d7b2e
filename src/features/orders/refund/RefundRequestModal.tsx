import { useState } from 'react';
import { View } from 'react-native';
import {
  Select,
  SelectContent,
  SelectItem,
  type SelectOption,
  SelectTrigger,
  SelectValue,
} from '@/ui/controls/select/Select';
import { BottomSheetTextInput } from '@/ui/foundation/overlays/BottomSheet';
import { Modal } from '@/ui/foundation/overlays/Modal';
import { LegacyButton } from '@/ui/foundation/press/LegacyButton';
import { Text } from '@/ui/foundation/text/Text';

const REASONS = [
  "I can't attend the event",
  'The event was changed or cancelled',
  'I bought tickets accidentally',
  'There was an issue at the event',
  "The event didn't take place",
  'Other',
];

interface Props {
  isOpen: boolean;
  onClose: () => void;
  onSubmit: (reason: string, notes: string) => void;
  isLoading: boolean;
}

export const RefundRequestModal = ({ isOpen, onClose, ...form }: Props) => (
  <Modal isOpen={isOpen} onClose={onClose} snapPoints={['70%']} stackBehavior="push">
    {isOpen && <RefundRequestForm {...form} />}
  </Modal>
);

/** Starts empty each time it is opened. */
function RefundRequestForm({ onSubmit, isLoading }: Pick<Props, 'onSubmit' | 'isLoading'>) {
  const [reason, setReason] = useState<SelectOption>();
  const [notes, setNotes] = useState('');
  return (
    <View className="gap-4 py-4">
      <Text variant="h4">Refund Request</Text>
      <Text>Reason for Refund Request</Text>
      <Select value={reason} onValueChange={setReason}>
        <SelectTrigger aria-label="Reason for Refund Request">
          <SelectValue placeholder="Select a reason" />
        </SelectTrigger>
        <SelectContent>
          {REASONS.map((text) => (
            <SelectItem key={text} value={text} label={text} />
          ))}
        </SelectContent>
      </Select>
      <Text>Additional Information</Text>
      <BottomSheetTextInput
        multiline
        aria-label="Additional Information"
        placeholder="Please provide more details..."
        value={notes}
        onChangeText={setNotes}
        autoCapitalize="none"
        autoComplete="off"
        autoCorrect={false}
        spellCheck={false}
        returnKeyType="done"
        submitBehavior="blurAndSubmit"
        className="h-28 py-3 text-base"
        style={{ textAlignVertical: 'top' }}
      />
      <LegacyButton disabled={!reason} loading={isLoading} onPress={() => reason && onSubmit(reason.value, notes)}>
        Submit Refund Request
      </LegacyButton>
    </View>
  );
}
