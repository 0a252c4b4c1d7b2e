import { Zap } from 'lucide-react-native';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useNetworkStatus } from '@/platform/device/useNetworkStatus';
import { LegacyButton, type LegacyButtonProps } from '../press/LegacyButton';
import { Paragraph, type ParagraphVariant } from '../text/Paragraph';
import { Colors } from '../tokens/colors';
import { Spacing } from '../tokens/measures';

/** A top margin that brings the block near the middle of a page. */
export const MARGIN_FOR_CENTERING = 250;

const VISUAL = 50;

const builtIn = {
  'no-internet': { visual: <Zap size={VISUAL} color={Colors.grey} />, title: 'No Internet Connection' },
};

type Action = { ctaText?: string; ctaHandler?: () => void };

type CustomProps = Action & {
  title?: string;
  titleVariants?: readonly ParagraphVariant[];
  subtitle?: string;
  /** Usually an icon, 50 by 50. */
  visual?: ReactNode;
  buttonProps?: Partial<LegacyButtonProps>;
  style?: StyleProp<ViewStyle>;
};

type VariantProps = Action & Pick<CustomProps, 'titleVariants' | 'style'> & { variant: keyof typeof builtIn };

type ListEmptyPlaceholderProps = CustomProps & {
  variant?: VariantProps['variant'];
  /** Without internet, says so in place of "nothing here". */
  checkIfInternetConnected?: boolean;
};

/** What a list or a page shows when it has nothing to show. */
export function ListEmptyPlaceholder({
  variant,
  checkIfInternetConnected = true,
  ...custom
}: ListEmptyPlaceholderProps) {
  const { isInternetReachable } = useNetworkStatus();
  if (checkIfInternetConnected && isInternetReachable === false) {
    return (
      <ListEmptyPlaceholderVariant variant="no-internet" titleVariants={custom.titleVariants} style={custom.style} />
    );
  }
  if (variant) {
    return <ListEmptyPlaceholderVariant variant={variant} ctaText={custom.ctaText} ctaHandler={custom.ctaHandler} />;
  }
  return <ListEmptyPlaceholderCustom {...custom} />;
}

export const ListEmptyPlaceholderVariant = ({ variant, ...action }: VariantProps) => (
  <ListEmptyPlaceholderCustom {...builtIn[variant]} {...action} />
);

export const ListEmptyPlaceholderCustom = ({
  title,
  titleVariants = ['large', 'center'],
  subtitle,
  visual,
  ctaText,
  ctaHandler,
  buttonProps,
  style,
}: CustomProps) => (
  <View style={[styles.block, style]}>
    {visual && <View style={styles.visual}>{visual}</View>}
    {title && <Paragraph variants={titleVariants}>{title}</Paragraph>}
    {subtitle && <Paragraph variants={['small', 'center', 'grey']}>{subtitle}</Paragraph>}
    {ctaText && ctaHandler && (
      <LegacyButton {...buttonProps} onPress={ctaHandler}>
        {ctaText}
      </LegacyButton>
    )}
  </View>
);

const styles = StyleSheet.create({
  block: { alignItems: 'center', justifyContent: 'center', margin: Spacing.XL, gap: Spacing.XL },
  visual: { width: VISUAL, height: VISUAL, alignItems: 'center', justifyContent: 'center' },
});
