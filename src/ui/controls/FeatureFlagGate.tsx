import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { FeatureFlag } from '@/domain/featureFlags';
import { useEnvironment } from '@/services/environment';
import { useFeatureGate } from '@/services/flags/useFeatureGate';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';

type BaseFeatureFlagProps = PropsWithChildren<{ showChildrenIf: boolean; showBorder?: boolean; text?: string }>;

/** The border tells people who build the app that not everybody sees what it holds. */
export function BaseFeatureFlag({ children, showChildrenIf, showBorder = true, text }: BaseFeatureFlagProps) {
  if (!showChildrenIf) return null;
  if (!showBorder) return children;
  return (
    <View style={{ borderWidth: 1, borderColor: Colors.pink }}>
      <Paragraph variants={['xs', 'right', 'pink']}>{text}</Paragraph>
      {children}
    </View>
  );
}

export function DevFeatureFlag({ children, showBorder }: PropsWithChildren<{ showBorder?: boolean }>) {
  const { isDev } = useEnvironment();
  return (
    <BaseFeatureFlag showChildrenIf={isDev} showBorder={showBorder} text="visible in dev only">
      {children}
    </BaseFeatureFlag>
  );
}

export function NonProdApiFeatureFlag({ children }: PropsWithChildren) {
  const { isProd } = useEnvironment();
  return (
    <BaseFeatureFlag showChildrenIf={!isProd} text="visible using staging api only">
      {children}
    </BaseFeatureFlag>
  );
}

export const FeatureFlagGate = Object.assign((props: BaseFeatureFlagProps) => <BaseFeatureFlag {...props} />, {
  Dev: DevFeatureFlag,
  NonProdApi: NonProdApiFeatureFlag,
});

export function BehindGate({ gate, children }: PropsWithChildren<{ gate: FeatureFlag }>) {
  return useFeatureGate({ featureFlagKey: gate }).value ? children : null;
}

export function EventActivityFeedUserFacingFeatureFlag({ children }: PropsWithChildren) {
  return <BehindGate gate={FeatureFlag.EVENT_ACTIVITY_FEED}>{children}</BehindGate>;
}
