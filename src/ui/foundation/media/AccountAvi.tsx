import type { ReactNode } from 'react';
import { PixelRatio, StyleSheet, View } from 'react-native';
import { getHSLFromName } from '@/domain/events/eventDefaults';
import { DEFAULT_ACCOUNT_AVI } from '@/domain/media/defaultPictures';
import { VexoVerified } from '../icons/VexoVerified';
import { Paragraph, ParagraphSize } from '../text/Paragraph';
import { normalize } from '../tokens/measures';
import { LegacySkeleton } from './skeletons';
import { VexoImage } from './VexoImage';

/** True for the picture that an account without one of its own carries. */
export const isDefaultAvi = (aviUri?: string | null) => aviUri === DEFAULT_ACCOUNT_AVI;

type AccountAviProps = {
  /** The diameter, before normalising. */
  dimensions: number;
  aviUri?: string | null;
  isLoading?: boolean;
  accountInitials?: string;
  isVexoVerified?: boolean;
  /** A small control on the avatar's edge. */
  actionButton?: ReactNode;
  verifiedIconDimensions?: number;
};

export function AccountAvi({
  dimensions,
  aviUri,
  isLoading = false,
  accountInitials,
  isVexoVerified,
  actionButton,
  verifiedIconDimensions = dimensions / 4,
}: AccountAviProps) {
  const diameter = normalize(dimensions);
  const circle = { width: diameter, height: diameter, borderRadius: diameter / 2 };
  if (isLoading || !aviUri) return <LegacySkeleton {...circle} />;

  return (
    <View style={circle}>
      {accountInitials && isDefaultAvi(aviUri) ? (
        <View style={[circle, styles.initials, { backgroundColor: getHSLFromName(accountInitials) }]}>
          <Paragraph
            numberOfLines={1}
            variants={['xl', 'center', 'uppercase']}
            style={{ fontSize: Math.min(ParagraphSize.xl, diameter * 0.36) }}
          >
            {accountInitials}
          </Paragraph>
        </View>
      ) : (
        <VexoImage
          source={{ uri: aviUri }}
          transformOptions={{ width: PixelRatio.getPixelSizeForLayoutSize(diameter) }}
          recyclingKey={aviUri}
          style={circle}
        />
      )}
      <View style={styles.badges}>
        {actionButton}
        {isVexoVerified && <VexoVerified width={verifiedIconDimensions} height={verifiedIconDimensions} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  initials: { justifyContent: 'center' },
  // From right to left: the first badge stands at the bottom right.
  badges: {
    position: 'absolute',
    bottom: -5,
    width: '100%',
    flexDirection: 'row-reverse',
    justifyContent: 'space-between',
    pointerEvents: 'box-none',
  },
});
