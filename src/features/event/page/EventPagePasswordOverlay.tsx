import { Lock } from 'lucide-react-native';
import { useState } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import type { LockedEvent } from '@/features/event-data/useGetEventByUrl';
import { EventPageButton } from '@/features/event-look/EventPageButton';
import { useEventPageContext } from '@/features/event-look/EventPageContext';
import { BackButton } from '@/ui/controls/header/BackButton';
import { CONTAINER_PADDING, VexoPageHeader } from '@/ui/controls/header/VexoPageHeader';
import { VexoKeyboardAvoidingView } from '@/ui/controls/page-lists/VexoKeyboardAvoidingView';
import { LegacyInput } from '@/ui/foundation/forms/LegacyInput';
import { VEXOSafeArea } from '@/ui/foundation/layout/SafeArea';
import { VexoImage } from '@/ui/foundation/media/VexoImage';
import { Header } from '@/ui/foundation/text/Header';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Spacing } from '@/ui/foundation/tokens/measures';

interface Props {
  event: LockedEvent['eventData'];
  onSubmit: (password: string) => void;
  isLoading: boolean;
  /** A password has been sent. */
  hasAttempted?: boolean;
  /** The last try got no answer. */
  hasFailed?: boolean;
}

/** Stands in front of an event that asks for a password. */
export function EventPagePasswordOverlay({ event, onSubmit, isLoading, hasAttempted, hasFailed }: Props) {
  const { palette } = useEventPageContext();
  const { control, getValues } = useForm({ defaultValues: { password: '' } });
  const isEmpty = !useWatch({ control, name: 'password' });
  const { button, textPrimary: color } = palette;
  const submit = () => onSubmit(getValues('password'));

  return (
    <VexoKeyboardAvoidingView backgroundColor={palette.backgroundPrimary}>
      <VexoPageHeader leftAction={<BackButton iconColor={color} pixelOffset={CONTAINER_PADDING} />} />
      <VEXOSafeArea edges={['left', 'right', 'bottom']} style={styles.screen}>
        <View style={styles.page}>
          <View style={styles.flyer}>{event.flyer && <LockedFlyer uri={event.flyer} />}</View>
          <View style={styles.form}>
            <Header role="heading" variants={['h3', 'center']} style={{ color }}>
              {event.name}
            </Header>
            <Paragraph style={{ color }}>This event is password-protected</Paragraph>
            <LegacyInput
              control={control}
              name="password"
              aria-label="Password"
              placeholder="Enter Password"
              style={{ textAlign: 'center' }}
              activeBorderColor={palette.accentColor}
              isLightMode={palette.lightMode}
              autoCapitalize="none"
              autoCorrect={false}
              returnKeyType="go"
              editable={!isLoading}
              onSubmitEditing={submit}
            />
            <EventPageButton
              usePrimaryColor
              pressableStyle={styles.button}
              icon={<Lock size={16} color={isEmpty ? button.iconDisabled : button.iconActivePrimary} />}
              disabled={isEmpty}
              loading={isLoading}
              withHaptic
              mixpanelParams={{ eventName: 'Mobile-  Unlock Event-  Event Page' }}
              onPress={submit}
            >
              Unlock event
            </EventPageButton>
            {hasAttempted && !isLoading && (
              <Paragraph role="alert" variants={['error', 'center']}>
                {hasFailed ? 'Something went wrong. Try again.' : 'Incorrect password'}
              </Paragraph>
            )}
          </View>
        </View>
      </VEXOSafeArea>
    </VexoKeyboardAvoidingView>
  );
}

/** The flyer of a locked event. It stays hidden until its shape is known, and for ever when it can't be loaded. */
function LockedFlyer({ uri }: { uri: string }) {
  const [aspectRatio, setAspectRatio] = useState<number>();
  return (
    <VexoImage
      source={{ uri }}
      contentFit="cover"
      onLoad={({ source: { width, height } }) => setAspectRatio(width / height)}
      style={{
        width: '100%',
        maxHeight: '100%',
        aspectRatio: aspectRatio ?? 1,
        borderRadius: 20,
        opacity: aspectRatio ? 1 : 0,
      }}
    />
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: { flex: 1, paddingHorizontal: Spacing.XL },
  flyer: { flex: 1, justifyContent: 'flex-end', paddingBottom: Spacing.XL },
  // The form keeps its height: over the keyboard and under a long name, the flyer gives way.
  form: { minHeight: '44%', alignItems: 'center', gap: Spacing.M, paddingBottom: Spacing.M },
  button: { width: '100%' },
});
