import { useState } from 'react';
import { useWatch } from 'react-hook-form';
import { StyleSheet } from 'react-native';
import { EVENT_SETTINGS_UI } from '@/domain/events/organizerTexts';
import { useGetImageColors } from '@/features/event-data/useGetImageColors';
import { EventVisualsCombinedStartEnd } from '@/features/event-visuals/EventVisualsCombinedStartEnd';
import { useEventVisualsContext } from '@/features/event-visuals/EventVisualsContext';
import type { EventVisualsControl } from '@/features/event-visuals/EventVisualsFormValues';
import { EventVisualsMarkdownEditor } from '@/features/event-visuals/EventVisualsMarkdownEditor';
import { EventVisualsSection } from '@/features/event-visuals/EventVisualsSection';
import { EventVisualsSwitch } from '@/features/event-visuals/EventVisualsSwitch';
import { EventVisualsTextInput } from '@/features/event-visuals/EventVisualsTextInput';
import { LoadFailure } from '@/ui/foundation/loading/LoadFailure';
import { withFallback } from '@/ui/foundation/text/withFallback';
import { toRGBA } from '@/ui/foundation/tokens/colorMath';
import { Sizing, Spacing } from '@/ui/foundation/tokens/measures';
import { ActivityFeedSetting, EventActivityFeedOrganizerFacingFeatureFlag } from './details/ActivityFeedSetting';
import { EventRecurrenceRow } from './details/EventRecurrenceRow';
import { PasswordSetting } from './details/PasswordSetting';
import { EventVisualsFontPickerModal } from './font/EventVisualsFontPickerModal';
import { EventVisualsThemeToolbar, type FlyerPalette } from './theme/EventVisualsThemeToolbar';
import type { TimezoneOfVenue } from './useTimezoneOfVenue';
import { EventVisualsCombinedAddressVenueInput } from './venue/EventVisualsCombinedAddressVenueInput';

interface EventVisualsEventDetailsProps {
  control: EventVisualsControl;
  event: { flyer?: string | null; flyerPalette?: FlyerPalette };
  zone: TimezoneOfVenue;
  /** Only a new event can be made to repeat. */
  type: 'create' | 'edit';
  showShortDescription?: boolean;
  showDescription?: boolean;
  requiredFieldsShouldBeOutlined?: boolean;
  openImagePickerModal: () => void;
  openVideoPickerModal: () => void;
  isVideoProcessing: boolean;
  videoThumbnailUrl?: string | null;
}

/** What, when and where; then the texts and settings of the event's page. */
export function EventVisualsEventDetails({
  control,
  event,
  zone,
  type,
  showShortDescription = true,
  showDescription = true,
  requiredFieldsShouldBeOutlined = false,
  openImagePickerModal,
  openVideoPickerModal,
  isVideoProcessing,
  videoThumbnailUrl,
}: EventVisualsEventDetailsProps) {
  const { palette, fontFamily } = useEventVisualsContext();
  const [timezone, flyer] = useWatch({ control, name: ['timezone', 'flyer'] });
  const { data: newColors } = useGetImageColors(
    { imageUrl: flyer ?? '' },
    { enabled: !!flyer && flyer !== event.flyer },
  );
  const [isPickingFont, setPickingFont] = useState(false);
  const outline = {
    borderWidth: 1,
    borderColor: toRGBA(palette.accentColor, requiredFieldsShouldBeOutlined ? 0.5 : 0),
  };

  return (
    <>
      <EventVisualsSection customChildrenContainerStyle={[styles.spaced, outline]}>
        <EventVisualsThemeToolbar
          control={control}
          flyerPalette={newColors ?? event.flyerPalette}
          isVideoProcessing={isVideoProcessing}
          videoThumbnailUrl={videoThumbnailUrl}
          onPressImagePicker={openImagePickerModal}
          onPressVideoPicker={openVideoPickerModal}
          onPressFontPicker={() => setPickingFont(true)}
        />
        <EventVisualsTextInput.Controlled
          control={control}
          name="name"
          aria-label="Event name"
          placeholder="My Event"
          rules={{ required: NAME_REQUIRED, validate: (name) => !!String(name).trim() || NAME_REQUIRED }}
          autoCapitalize="words"
          autoCorrect={false}
          inputStyle={{ fontFamily: fontFamily && withFallback(fontFamily), fontSize: Sizing.XL }}
        />
        <EventVisualsCombinedStartEnd control={control} timezone={timezone} />
        {type === 'create' && <EventRecurrenceRow control={control} />}
        <EventVisualsCombinedAddressVenueInput control={control} onChangeLocation={zone.followTimezoneOf} />
        {zone.failure && <LoadFailure {...zone.failure} onLightBackground={palette.lightMode} />}
      </EventVisualsSection>

      <EventVisualsSection title="Additional Details" customChildrenContainerStyle={styles.spaced}>
        {showShortDescription && (
          <EventVisualsTextInput.Controlled
            control={control}
            name="shortDescription"
            placeholder="Short Event Summary (optional)"
          />
        )}
        {showDescription && (
          <EventVisualsMarkdownEditor control={control} name="description" placeholder="Event Summary (optional)" />
        )}
        <EventVisualsSwitch.Controlled
          control={control}
          name="displayOnThirdPartySites"
          label={EVENT_SETTINGS_UI.SHOW_ON_EXPLORE.LABEL}
          toolTipText={EVENT_SETTINGS_UI.SHOW_ON_EXPLORE.TOOLTIP}
        />
        <PasswordSetting control={control} />
        <EventActivityFeedOrganizerFacingFeatureFlag>
          <ActivityFeedSetting control={control} />
        </EventActivityFeedOrganizerFacingFeatureFlag>
      </EventVisualsSection>

      {isPickingFont && <EventVisualsFontPickerModal isOpen control={control} onClose={() => setPickingFont(false)} />}
    </>
  );
}

const NAME_REQUIRED = 'Event name is required';

const styles = StyleSheet.create({ spaced: { gap: Spacing.S } });
