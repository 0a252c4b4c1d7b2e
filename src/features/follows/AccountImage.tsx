import { PixelRatio, StyleSheet, View } from 'react-native';
import { getHSLFromName } from '@/domain/events/eventDefaults';
import { isDefaultAvi } from '@/ui/foundation/media/AccountAvi';
import { VexoImage, type VexoImageProps } from '@/ui/foundation/media/VexoImage';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { normalize } from '@/ui/foundation/tokens/measures';
import { getInitials } from './rows/getInitials';

export type RowImageProps = { source: { uri: string }; name: string };

const SIZE = 40;
export const rowPicture = { width: SIZE, height: SIZE, borderRadius: SIZE / 2 };

const Picture = ({ source, transition }: Pick<RowImageProps, 'source'> & Pick<VexoImageProps, 'transition'>) => (
  <VexoImage
    source={source}
    transition={transition}
    recyclingKey={source.uri}
    transformOptions={{ width: PixelRatio.getPixelSizeForLayoutSize(SIZE) }}
    style={rowPicture}
  />
);

export function AccountImage({ source, name }: RowImageProps) {
  if (!isDefaultAvi(source.uri)) return <Picture source={source} transition={0} />;
  return (
    <View aria-hidden style={[styles.circle, { backgroundColor: getHSLFromName(name) }]}>
      <Paragraph style={styles.initials}>{getInitials(name)}</Paragraph>
    </View>
  );
}

export const GroupImage = ({ source }: RowImageProps) => <Picture source={source} />;

const styles = StyleSheet.create({
  circle: { ...rowPicture, alignItems: 'center', justifyContent: 'center' },
  initials: { fontSize: normalize(14) },
});
