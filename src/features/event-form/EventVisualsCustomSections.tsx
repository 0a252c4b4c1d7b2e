import { useState } from 'react';
import { useController, useWatch } from 'react-hook-form';
import { Keyboard } from 'react-native';
import type { EventVisualsControl } from '@/features/event-visuals/EventVisualsFormValues';
import { EventVisualsSection } from '@/features/event-visuals/EventVisualsSection';
import { EventVisualsLineupModal } from './lineup/EventVisualsLineupModal';
import { EventVisualsLineupSection } from './lineup/EventVisualsLineupSection';
import { EventVisualsCustomSectionOptions, type SectionType } from './sections/EventVisualsCustomSectionOptions';
import { EventVisualsYoutubeModal } from './youtube/EventVisualsYoutubeModal';
import { EventVisualsYoutubeSection } from './youtube/EventVisualsYoutubeSection';

/** The lineup's sheet changes the entry of `editLineupIndex`, or without one adds an entry. */
type ModalState = { initialSelectedOption: SectionType; editLineupIndex?: number };

function useEventVisualsCustomSectionModal() {
  const [customSectionModalState, setState] = useState<ModalState>();
  const openModal = (state: ModalState) => {
    Keyboard.dismiss();
    setState(state);
  };
  return { customSectionModalState, openModal, closeModal: () => setState(undefined) };
}

/** The sections that a page may have besides the usual ones: a video and a lineup. */
export function EventVisualsCustomSections({ control }: { control: EventVisualsControl }) {
  const { field: lineup } = useController({ control, name: 'lineup' });
  const timezone = useWatch({ control, name: 'timezone' });
  const { field: youtubeLink } = useController({ control, name: 'youtubeLink' });
  const { customSectionModalState: modal, openModal, closeModal } = useEventVisualsCustomSectionModal();

  return (
    <>
      <EventVisualsYoutubeSection control={control} />
      <EventVisualsLineupSection
        control={control}
        openLineupModal={(editLineupIndex) => openModal({ initialSelectedOption: 'lineup', editLineupIndex })}
      />
      <EventVisualsSection>
        <EventVisualsCustomSectionOptions control={control} openModal={openModal} />
      </EventVisualsSection>

      {modal?.initialSelectedOption === 'lineup' && (
        <EventVisualsLineupModal
          lineup={lineup.value}
          timezone={timezone}
          editLineupIndex={modal.editLineupIndex}
          onChangeLineup={lineup.onChange}
          onClose={closeModal}
        />
      )}
      {modal?.initialSelectedOption === 'youtubeVideo' && (
        <EventVisualsYoutubeModal
          initialYoutubeLink={youtubeLink.value ?? ''}
          onChangeInitialYoutubeLink={youtubeLink.onChange}
          onClose={closeModal}
        />
      )}
    </>
  );
}
