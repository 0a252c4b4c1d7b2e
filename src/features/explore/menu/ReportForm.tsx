import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { RouterInputs } from '@/services/api/trpc';
import { RadioItem } from '@/ui/controls/choice/RadioItem';
import { DefaultInputStyles } from '@/ui/foundation/forms/inputStyles';
import { SheetTextInput } from '@/ui/foundation/sheets/SheetTextInput';
import { Header } from '@/ui/foundation/text/Header';
import { Paragraph, ParagraphSize } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { BorderRadius, MAX_FONT_SCALE, Spacing } from '@/ui/foundation/tokens/measures';

export type Report = Omit<RouterInputs['events']['reportEvent'], 'eventId'>;

const REASONS: [Report['reason'], label: string][] = [
  ['spam', 'Spam'],
  ['illegal', 'Illegal Content'],
  ['inappropriate', 'Inappropriate'],
  ['intellectual_property', 'Intellectual Property'],
  ['other', 'Other'],
];

const PLACEHOLDER = 'Please explain why you are reporting this event';

export const lacksExplanation = ({ reason, explanation }: Report) => reason === 'other' && !explanation;

export function ReportForm({ report, onChange }: { report: Report; onChange: (report: Report) => void }) {
  // The sheet draws what it holds a moment late, and a field that follows it loses letters.
  const [written] = useState(report.explanation);
  return (
    <BottomSheetScrollView
      keyboardDismissMode="none"
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.form}
    >
      <Header role="heading" variants={['h3']}>
        Report
      </Header>
      <View role="radiogroup">
        {REASONS.map(([reason, label]) => (
          <RadioItem
            key={reason}
            label={label}
            selected={reason === report.reason}
            onPress={() => onChange({ ...report, reason })}
          />
        ))}
      </View>
      <SheetTextInput
        aria-label={PLACEHOLDER}
        placeholder={PLACEHOLDER}
        placeholderTextColor={Colors.offWhite}
        maxLength={1000}
        maxFontSizeMultiplier={MAX_FONT_SCALE}
        multiline
        defaultValue={written}
        onChangeText={(explanation) => onChange({ ...report, explanation })}
        style={styles.input}
      />
      {lacksExplanation(report) && (
        <Paragraph role="alert" variants={['xs', 'error']}>
          Reason is required
        </Paragraph>
      )}
    </BottomSheetScrollView>
  );
}

const styles = StyleSheet.create({
  form: { gap: Spacing.XS, paddingBottom: Spacing.XXL },
  input: {
    ...DefaultInputStyles,
    fontSize: ParagraphSize.small,
    minHeight: 72,
    textAlignVertical: 'top',
    borderWidth: 1,
    borderColor: Colors.white,
    borderRadius: BorderRadius.S,
    // The sheet would cut off a browser's focus ring, so it is drawn inside.
    outlineOffset: -2,
  },
});
