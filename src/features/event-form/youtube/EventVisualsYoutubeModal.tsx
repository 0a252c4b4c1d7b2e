import { useState } from 'react';
import { Keyboard } from 'react-native';
import { cleanYoutubeVideoUrl, INVALID_YOUTUBE_URL_ERROR_MESSAGE, isValidYoutubeUrl } from '@/domain/links/youtube';
import { useDimensions } from '@/ui/foundation/layout/useDimensions';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { Button } from '@/ui/foundation/press/Button';
import { useBottomSheet } from '@/ui/foundation/sheets/BottomSheet';
import { SectionSheet } from '../sections/SectionSheet';
import { EventVisualsAddYouTubeSection } from './EventVisualsAddYouTubeSection';

interface Props {
  initialYoutubeLink: string;
  onChangeInitialYoutubeLink: (link: string) => void;
  onClose: () => void;
}

/** Finds a video by a search, or takes a pasted link, whose video is shown first and taken by a second "Done". */
export function EventVisualsYoutubeModal({ initialYoutubeLink, onChangeInitialYoutubeLink, onClose }: Props) {
  const { ref, close } = useBottomSheet();
  const { showToast, hideErrorToast } = useToast();
  const { height } = useDimensions();
  const [selectedVideo, setSelectedVideo] = useState(initialYoutubeLink);
  const [isTypingYoutubeLink, setIsTypingYoutubeLink] = useState(false);
  const [typedYoutubeLink, setTypedYoutubeLink] = useState('');

  const take = (link: string) => {
    onChangeInitialYoutubeLink(link);
    close();
  };
  const preview = () => {
    Keyboard.dismiss();
    const link = typedYoutubeLink.trim();
    if (!isValidYoutubeUrl(link)) return showToast({ type: 'error', title: INVALID_YOUTUBE_URL_ERROR_MESSAGE });
    hideErrorToast();
    setSelectedVideo(cleanYoutubeVideoUrl(link));
    setIsTypingYoutubeLink(false);
  };

  return (
    <SectionSheet
      sheet={ref}
      title="YouTube Video"
      // On a small phone half the screen would hide the results behind the buttons.
      snapPoints={[Math.max(height / 2, 410)]}
      onClose={onClose}
      buttons={
        <>
          <Button size="lg" className="flex-1" variant="secondary" onPress={close}>
            Cancel
          </Button>
          <Button
            size="lg"
            className="flex-1"
            disabled={isTypingYoutubeLink && !typedYoutubeLink}
            onPress={isTypingYoutubeLink ? preview : () => take(selectedVideo)}
          >
            Done
          </Button>
        </>
      }
    >
      <EventVisualsAddYouTubeSection
        {...{ selectedVideo, setTypedYoutubeLink, isTypingYoutubeLink, setIsTypingYoutubeLink }}
        onVideoSelected={take}
      />
    </SectionSheet>
  );
}
