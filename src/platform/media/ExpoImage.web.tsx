import type { ImageContentPositionObject, ImageProps, ImageSource } from 'expo-image';
import { type CSSProperties, type SyntheticEvent, useState } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { blurHashPicture } from './blurHashPicture.web';

type Props = ViewProps &
  Pick<
    ImageProps,
    'contentFit' | 'placeholderContentFit' | 'blurRadius' | 'priority' | 'recyclingKey' | 'alt' | 'onLoad' | 'onError'
  > & {
    source: ImageSource[];
    placeholder: ImageSource[];
    contentPosition: ImageContentPositionObject;
  };

const fill: CSSProperties = { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' };

const toLength = (place: number | string) => (typeof place === 'number' ? `${place}px` : place);

/**
 * Replaces expo-image's own view in a browser (see metro.config.js). The library's paints a canvas for each
 * placeholder, draws itself four times for each picture, and has the page laid out every time.
 */
export default function ExpoImage({
  source,
  placeholder,
  contentFit,
  placeholderContentFit = contentFit,
  contentPosition,
  blurRadius,
  priority,
  recyclingKey,
  accessibilityLabel,
  alt = accessibilityLabel,
  onLoad,
  onError,
  style,
  ...view
}: Props) {
  const uri = source[0]?.uri;
  const hash = placeholder[0]?.uri?.replace('blurhash:/', '');
  const [outcome, setOutcome] = useState<{ uri?: string; recyclingKey?: string | null; hasLoaded: boolean }>();
  const hasFailed = outcome?.hasLoaded === false && outcome.uri === uri;
  // Within one row, the last picture stays until the next one is there.
  const isShown = !!uri && !!outcome?.hasLoaded && outcome.recyclingKey === recyclingKey;

  function loaded({ currentTarget: picture }: SyntheticEvent<HTMLImageElement>) {
    setOutcome({ uri, recyclingKey, hasLoaded: true });
    const size = { width: picture.naturalWidth, height: picture.naturalHeight };
    onLoad?.({ source: { url: picture.currentSrc, mediaType: null, ...size }, cacheType: 'none' });
  }

  function failed() {
    setOutcome({ uri, recyclingKey, hasLoaded: false });
    onError?.({ error: `Failed to load image from url: ${uri}` });
  }

  const look = {
    ...fill,
    objectPosition: Object.entries(contentPosition)
      .map(([edge, place]) => `${edge} ${toLength(place)}`)
      .join(' '),
    filter: blurRadius ? `blur(${blurRadius}px)` : undefined,
  };
  return (
    <View {...view} style={[styles.frame, style]}>
      {hash && !isShown && (
        <img alt="" src={blurHashPicture(hash)} style={{ ...look, objectFit: placeholderContentFit }} />
      )}
      {uri && !hasFailed && (
        <img
          key={recyclingKey}
          alt={alt ?? ''}
          loading={priority === 'high' ? 'eager' : 'lazy'}
          fetchPriority={priority === 'normal' ? 'auto' : (priority ?? 'auto')}
          src={uri}
          onLoad={loaded}
          onError={failed}
          style={{ ...look, objectFit: contentFit }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { overflow: 'hidden' } });
