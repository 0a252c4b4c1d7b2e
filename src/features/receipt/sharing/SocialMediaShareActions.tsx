import { usePlatform } from '@/ui/foundation/layout/usePlatform';
import { Colors } from '@/ui/foundation/tokens/colors';
import { ShareActionButton } from './ShareActionButton';
import { useHasAppInstalled } from './useHasAppInstalled';
import { useInitiateDirectShare } from './useInitiateDirectShare';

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
