import { type PropsWithChildren, type ReactNode, useState } from 'react';
import { useController, useWatch } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { DEFAULT_EVENT_PAGE_TITLE_FONT, isValidCustomEventTitleFont } from '@/domain/events/titleFonts';
import { getEventPagePalette, readAccentColor } from '@/features/event-look/getEventPagePalette';
import { KeyboardAwareScrollView } from '@/platform/input/keyboard';
import type { MixpanelEvent } from '@/services/telemetry/useMixpanel';
import { useSafeGoBack } from '@/ui/controls/header/useSafeGoBack';
import { VEXOSafeArea } from '@/ui/foundation/layout/SafeArea';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { EventVisualsContextProvider } from './EventVisualsContext';
import type { EventVisualsControl } from './EventVisualsFormValues';
import type { SectionTitle } from './EventVisualsSection';
import { EventVisualsActionFooter } from './footer/EventVisualsActionFooter';

export interface EventVisualsPageWrapperProps extends PropsWithChildren {
  /** The form's accent and mode are read once: draw the frame only when the form is filled. */
  control: EventVisualsControl;
  isDirty: boolean;
  isValid: boolean;
  isSaving?: boolean;
  /** The last save succeeded, and nothing has changed since. */
  isSubmitted?: boolean;
  footerTitle?: SectionTitle;
  onPressSave: () => void;
  saveButtonMixpanelParams?: MixpanelEvent;
  headerComponent?: ReactNode;
}

/** The page of an editor: its sections in the look of the event, over the buttons that save and leave. */
export function EventVisualsPageWrapper({
  children,
  control,
  isDirty,
  isValid,
  isSaving,
  isSubmitted,
  footerTitle,
  onPressSave,
  saveButtonMixpanelParams,
  headerComponent,
}: EventVisualsPageWrapperProps) {
  const { fontFamily, setFontFamilyOnForm, accentColor, lightMode } = useFormValues(control);
  const [palette, setPalette] = useState(() => getEventPagePalette({ accentColor, lightMode }));
  const [scrollEnabled, setScrollEnabled] = useState(true);
  const { safeGoBack } = useSafeGoBack();

  return (
    <EventVisualsContextProvider
      palette={palette}
      setEventVisualsPalette={setPalette}
      fontFamily={fontFamily}
      setFontFamily={setFontFamilyOnForm}
      setScrollEnabled={setScrollEnabled}
    >
      <Animated.View entering={FadeIn.delay(500)} style={styles.fill}>
        {headerComponent}
        <View style={[styles.fill, { backgroundColor: palette.backgroundPrimary }]}>
          <KeyboardAwareScrollView
            scrollEnabled={scrollEnabled}
            keyboardShouldPersistTaps="handled"
            showsVerticalScrollIndicator={false}
            style={styles.fill}
            contentContainerStyle={styles.content}
          >
            <VEXOSafeArea>{children}</VEXOSafeArea>
          </KeyboardAwareScrollView>
        </View>
        <EventVisualsActionFooter
          title={footerTitle}
          isFormDirty={isDirty}
          isFormValid={isValid}
          isSubmitting={isSaving}
          isSubmitted={isSubmitted}
          cancelButtonProps={{ onPress: safeGoBack }}
          saveButtonProps={{
            onPress: onPressSave,
            text: isSubmitted ? 'View Event' : 'Save',
            loadingText: 'Saving',
            mixpanelParams: isSubmitted ? undefined : saveButtonMixpanelParams,
          }}
        />
      </Animated.View>
    </EventVisualsContextProvider>
  );
}

function useFormValues(control: EventVisualsControl) {
  const { field: font } = useController({ control, name: 'eventTitleFont' });
  const [accentColor, lightMode] = useWatch({ control, name: ['accentColor', 'lightmode'] });
  return {
    // As on the event's page, a font that the app doesn't have gives way to the default.
    fontFamily: font.value && isValidCustomEventTitleFont(font.value) ? font.value : DEFAULT_EVENT_PAGE_TITLE_FONT,
    setFontFamilyOnForm: font.onChange,
    accentColor: readAccentColor(accentColor),
    lightMode: !!lightMode,
  };
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  // The last section has to come clear of the footer, which lies over the page.
  content: { paddingTop: Spacing['4XL'], paddingBottom: Spacing['10XL'] },
});
