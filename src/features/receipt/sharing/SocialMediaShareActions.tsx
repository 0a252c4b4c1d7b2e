import { type ComponentProps, useEffect, useState } from 'react';
import { buildInfo } from '@/platform/device/buildInfo';
import { directShare, takesPictures } from '@/platform/other-apps/directShare';
import { usePlatform } from '@/ui/foundation/layout/usePlatform';
import { CircleButton } from '@/ui/foundation/press/CircleButton';
import { Colors } from '@/ui/foundation/tokens/colors';

const tryToShare = (share: Promise<unknown>, failure: string) => share.catch((error) => console.warn(failure, error));

/** Hands the picture to the social apps on this phone. */
export function SocialMediaShareActions({ image }: { image: string }) {
  const { isAndroid } = usePlatform();
  const { hasInstagram, hasFb, hasSnapchatStories } = useHasAppInstalled();
  const directShare = useInitiateDirectShare();
  if (!directShare) return null;

  return (
    <>
      {hasInstagram && (
        <ShareActionButton
          type="instagram"
          backgroundColor={Colors.instagramGradient[2]}
          eventName="Mobile-  IG Share Clicked-  Flex Share Modal"
          onPress={() => tryToShare(directShare.toInstagram(image), 'Error sharing to meta')}
        />
      )}
      {isAndroid && hasSnapchatStories && (
        <ShareActionButton
          type="snapchat"
          iconColor={Colors.black}
          backgroundColor={Colors.snapchatYellow}
          eventName="Mobile-  Snapchat Share Clicked Clicked-  Flex Share Modal"
          onPress={() => tryToShare(directShare.toSnapchat(image), 'Error sharing to snap')}
        />
      )}
      {hasFb && (
        <ShareActionButton
          type="facebook"
          backgroundColor={Colors.facebookBlue}
          eventName="Mobile-  FB Share Clicked-  Flex Share Modal"
          onPress={() => tryToShare(directShare.toFacebook(image), 'Error sharing to meta')}
        />
      )}
    </>
  );
}

/** The social apps that can be handed a picture; none until the system has answered. */
function useHasAppInstalled() {
  const [hasInstagram, setHasInstagram] = useState(false);
  const [hasFb, setHasFb] = useState(false);
  const [hasSnapchatStories, setHasSnapchatStories] = useState(false);

  useEffect(() => {
    takesPictures('instagram').then(setHasInstagram, () => {});
    takesPictures('facebook').then(setHasFb, () => {});
    takesPictures('snapchat').then(setHasSnapchatStories, () => {});
  }, []);

  return { hasInstagram, hasFb, hasSnapchatStories };
}

/** The way straight into other apps, which the development sandbox client lacks. */
const useInitiateDirectShare = () => (buildInfo.isSandboxClient ? undefined : directShare);

type ButtonProps = Omit<ComponentProps<typeof CircleButton>, 'size' | 'borderColor' | 'mixpanelParams'> & {
  /** The name that the press is counted by. */
  eventName: string;
};

export const ShareActionButton = ({ eventName, ...button }: ButtonProps) => (
  <CircleButton {...button} size={50} borderColor={Colors.opacityZero} mixpanelParams={{ eventName }} />
);
