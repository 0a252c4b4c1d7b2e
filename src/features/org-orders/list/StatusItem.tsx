import type { Href } from 'expo-router';
import { ArrowRight } from 'lucide-react-native';
import type { ReactElement } from 'react';
import { type DimensionValue, StyleSheet, View } from 'react-native';
import { SvgUri } from 'react-native-svg';
import { type CircleStatus, StatusCircle } from '@/features/org-look/StatusCircle';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import type { MixpanelEvent } from '@/services/telemetry/useMixpanel';
import { LegacySkeleton } from '@/ui/foundation/media/skeletons';
import { VexoImage } from '@/ui/foundation/media/VexoImage';
import { PressableScaled } from '@/ui/foundation/press/PressableScaled';
import { Header, type HeaderVariant } from '@/ui/foundation/text/Header';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors, GlobalColors } from '@/ui/foundation/tokens/colors';
import { IconSizing, normalize, Sizing, Spacing } from '@/ui/foundation/tokens/measures';

export const ORDER_CARD_HEIGHT = 50;

interface Props {
  image?: string | ReactElement;
  iconVariants?: IconVariant[];
  title?: string;
  titleVariants?: HeaderVariant[];
  subtitle?: string;
  italicSubtitle?: string;
  description?: string | ReactElement;
  status?: CircleStatus;
  href?: Href;
  pressable?: boolean;
  onPress?: () => void;
  mixpanelParams?: MixpanelEvent;
  borderRadius?: number;
  /** The width of the title and what stands with it. */
  maxWidth?: DimensionValue;
}

/** A row of a list that leads somewhere. */
export function StatusItem({
  image,
  iconVariants = ['circle'],
  title,
  titleVariants = ['h5'],
  subtitle,
  italicSubtitle,
  description,
  status,
  href,
  pressable = true,
  onPress,
  mixpanelParams,
  borderRadius = 100,
  maxWidth = '70%',
}: Props) {
  const { push } = useSafeRouter();
  const press = () => {
    if (href) push(href);
    onPress?.();
  };

  return (
    <PressableScaled disabled={!pressable} mixpanelParams={mixpanelParams} onPress={press}>
      <View style={[styles.card, { borderRadius }, !image && styles.withoutImage]}>
        {!!image && (typeof image === 'string' ? <StatusItemIcon icon={image} variants={iconVariants} /> : image)}
        <View style={[styles.texts, { maxWidth }]}>
          <Header variants={titleVariants} numberOfLines={1}>
            {title}
            {!!subtitle && <Header variants={['grey', 'capitalize']}>{` - ${subtitle}`}</Header>}
            {!!italicSubtitle && <Header variants={['grey', 'italic']}>{` ${italicSubtitle}`}</Header>}
          </Header>
          {typeof description === 'string' ? (
            <Paragraph variants={['small', 'whiteWithOpacity']}>{description}</Paragraph>
          ) : (
            description
          )}
        </View>
        {status && <StatusCircle status={status} />}
        {!!href && <ArrowRight size={IconSizing.M} color={Colors.grey} />}
      </View>
    </PressableScaled>
  );
}

export const StatusItemSkeleton = () => <LegacySkeleton height={ORDER_CARD_HEIGHT} borderRadius={100} />;

const large = { width: normalize(40), height: normalize(40) };

const DefaultIconStyles = { width: Sizing.L, height: Sizing.L, overflow: 'hidden' } as const;
const IconStyles = { large, xl: large, circle: { ...large, borderRadius: 100 }, margin: { margin: Spacing.S } };
type IconVariant = keyof typeof IconStyles;

function StatusItemIcon({ icon, variants = [] }: { icon: string; variants?: IconVariant[] }) {
  const style = StyleSheet.flatten([DefaultIconStyles, ...variants.map((name) => IconStyles[name])]);
  return icon.includes('.svg') ? (
    <View style={style}>
      <SvgUri uri={icon} width="100%" height="100%" />
    </View>
  ) : (
    <VexoImage source={{ uri: icon }} recyclingKey={icon} transformOptions={{ width: 160 }} style={style} />
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.L,
    padding: Spacing.L,
    backgroundColor: GlobalColors.item,
  },
  withoutImage: { paddingLeft: Spacing.XL },
  texts: { flex: 1, gap: Spacing.XXS, marginRight: 'auto' },
});
