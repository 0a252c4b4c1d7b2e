import { useState } from 'react';
import { View } from 'react-native';
import { Select, SelectContent, SelectItem, SelectTrigger, SelectValue } from '@/ui/controls/Select';
import { Modal } from '@/ui/foundation/overlays/Modal';
import { LegacyButton } from '@/ui/foundation/press/LegacyButton';
import { BottomSheetTextInput } from '@/ui/foundation/sheets/BottomSheet';
import { Text } from '@/ui/foundation/text/Text';

const REASONS = [
  "I can't attend the event",
  'The event was changed or cancelled',
  'I bought tickets accidentally',
  'There was an issue at the event',
  "The event didn't take place",
  'Other',
].map((reason) => ({ label: reason, value: reason }));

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
  const [reason, setReason] = useState<string>();
  const [notes, setNotes] = useState('');
  return (
    <View className="gap-4 py-4">
      <Text variant="h4">Refund Request</Text>
      <Text>Reason for Refund Request</Text>
      <LegacySelect
        aria-label="Reason for Refund Request"
        placeholderText="Select a reason"
        items={REASONS}
        value={reason}
        onValueChange={setReason}
      />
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
      <LegacyButton disabled={!reason} loading={isLoading} onPress={() => reason && onSubmit(reason, notes)}>
        Submit Refund Request
      </LegacyButton>
    </View>
  );
}

interface SelectProps {
  'aria-label': string;
  placeholderText: string;
  items: readonly { label: string; value: string }[];
  value?: string;
  onValueChange: (value?: string) => void;
}

// The list tells its entries apart by their values, so the entry for none needs one too.
const NONE = ' ';

/** One of a few texts, or none of them: the placeholder is the first entry. */
const LegacySelect = ({ placeholderText, items, value, onValueChange, ...trigger }: SelectProps) => (
  <Select
    value={items.find((item) => item.value === value) ?? { label: placeholderText, value: NONE }}
    onValueChange={(item) => onValueChange(item?.value === NONE ? undefined : item?.value)}
  >
    <SelectTrigger {...trigger}>
      <SelectValue placeholder={placeholderText} className={value ? undefined : 'text-muted-foreground'} />
    </SelectTrigger>
    <SelectContent>
      <SelectItem label={placeholderText} value={NONE} className="opacity-50" />
      {items.map((item) => (
        <SelectItem key={item.value} {...item} />
      ))}
    </SelectContent>
  </Select>
);
