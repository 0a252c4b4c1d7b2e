import { Image, ImageBackground, type ImageProps, type ImageSource } from 'expo-image';
import { type ComponentProps, type PropsWithChildren, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { buildCloudflareImageUrl } from '@/domain/media/images';
import { EdgeFade } from '@/platform/views/EdgeFade';
import { usePlatform } from '../layout/usePlatform';
import { Colors } from '../tokens/colors';
import { isBlurHash } from './isBlurHash';
import { openEdges } from './openEdges';

type TransformName = 'width' | 'height' | 'quality' | 'fit' | 'format' | 'saturation' | 'brightness' | 'anim';

/** Options of the image resizer. An unset one drops out of the address; 0 is a value. */
export type ImageTransformOptions = Partial<Record<TransformName, number | string | boolean>>;

export type VexoImageProps = Omit<ImageProps, 'source' | 'placeholder'> & {
  source?: ImageSource | number | null;
  transformOptions?: ImageTransformOptions;
  /** A blur hash, drawn until the picture has loaded. */
  placeholder?: string;
  /** Fetches nothing and leaves the placeholder. */
  useBlurHashOnly?: boolean;
};

// The order is part of the address, and so of what the caches know the picture by.
export const DEFAULT_IMAGE_TRANSFORM_OPTIONS = {
  quality: 85,
  fit: 'scale-down',
  width: 640,
  format: 'webp',
} satisfies ImageTransformOptions;

const DARK_BLUR = 'L37d%r9F00?b?bM{IUxu00xu~qM{';

/** Lets the server resize a remote picture. The cache knows it without its query. */
export function processVexoImageProps<Props extends Pick<VexoImageProps, 'source'>>(
  props: Props,
  transformOptions?: ImageTransformOptions,
): Props {
  const { source } = props;
  if (!source || typeof source !== 'object' || !source.uri?.startsWith('http')) return props;
  const uri = buildCloudflareImageUrl(source.uri, { ...DEFAULT_IMAGE_TRANSFORM_OPTIONS, ...transformOptions });
  return { ...props, source: { cacheKey: uri.split('?')[0], uri } };
}

function useImageProps({
  transformOptions,
  placeholder,
  transition = 300,
  cachePolicy = 'memory',
  useBlurHashOnly = false,
  ...image
}: VexoImageProps): ImageProps {
  const { isAndroid, isWeb } = usePlatform();
  // Android does not blur well: there the blur hash stands in for a blurred picture.
  const placeholderOnly = useBlurHashOnly || (isAndroid && !!image.blurRadius);
  const { source, ...others } = processVexoImageProps(image, transformOptions);
  // A browser draws a broken picture for an empty address.
  const isMissing = !!source && typeof source === 'object' && !source.uri;
  return {
    ...others,
    source: placeholderOnly || isMissing ? null : source,
    placeholder: { blurhash: placeholder && isBlurHash(placeholder) ? placeholder : DARK_BLUR },
    // In a browser React may let a picture load twice, and expo-image fades it out at the second time.
    transition: isWeb ? null : transition,
    cachePolicy,
  };
}

/** The one way to draw a picture. In a list, give the row's id as `recyclingKey`. */
export function VexoImage(props: VexoImageProps) {
  return <Image {...useImageProps(props)} />;
}

type BackgroundProps = PropsWithChildren<
  Omit<VexoImageProps, 'style'> & Pick<ComponentProps<typeof ImageBackground>, 'style' | 'imageStyle'>
>;

/** A picture with children drawn over it. */
VexoImage.Background = function VexoImageBackground({ style, ...image }: BackgroundProps) {
  return <ImageBackground style={style} {...useImageProps(image)} />;
};

type SmartCroppedProps = Omit<VexoImageProps, 'style' | 'contentFit'> & {
  /** Width over height of the box. */
  aspectRatio?: number;
  setToCover?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

/** Fits a picture into a box without cutting off its subject: whole, over a blurred copy that fills the box. */
VexoImage.SmartCropped = function SmartCroppedVexoImage({
  aspectRatio = 0.8,
  setToCover = false,
  containerStyle,
  transformOptions,
  onLoad,
  ...image
}: SmartCroppedProps) {
  const { isAndroid } = usePlatform();
  const picture = processVexoImageProps(image, transformOptions);
  const address = picture.source && typeof picture.source === 'object' ? picture.source.uri : picture.source;
  // A recycled row brings another picture, whose shape is not known yet.
  const [measured, setMeasured] = useState<{ address: typeof address; ratio: number }>();
  const ratio = measured?.address === address ? measured?.ratio : undefined;

  const measure: VexoImageProps['onLoad'] = (event) => {
    const { width, height } = event.source;
    if (width && height) setMeasured({ address, ratio: width / height });
    onLoad?.(event);
  };

  const covers = !ratio || setToCover || isAndroid || Math.abs(ratio - aspectRatio) < 0.05;
  return (
    <View style={[{ width: '100%', aspectRatio, overflow: 'hidden', backgroundColor: Colors.black }, containerStyle]}>
      <VexoImage
        {...picture}
        style={StyleSheet.absoluteFill}
        contentFit="cover"
        blurRadius={covers ? picture.blurRadius : 50}
        onLoad={ratio ? undefined : measure}
      />
      {!covers && (
        <EdgeFade style={StyleSheet.absoluteFill} {...openEdges(ratio, aspectRatio)}>
          <VexoImage {...picture} style={StyleSheet.absoluteFill} contentFit="contain" />
        </EdgeFade>
      )}
    </View>
  );
};
