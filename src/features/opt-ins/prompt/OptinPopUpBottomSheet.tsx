import { Bell, BellOff, BellRing } from 'lucide-react-native';
import type { ComponentProps, Ref } from 'react';
import { View } from 'react-native';
import { Icon } from '@/ui/foundation/icons/Icon';
import { Column } from '@/ui/foundation/layout/stacks';
import { useBrowserBack } from '@/ui/foundation/overlays/useBrowserBack';
import { Button } from '@/ui/foundation/press/Button';
import {
  BottomSheetCloseTrigger,
  BottomSheetContent,
  BottomSheetFooter,
  type BottomSheetHandle,
  BottomSheetScrollView,
} from '@/ui/foundation/sheets/BottomSheet';
import { Text } from '@/ui/foundation/text/Text';
import { cn } from '@/ui/foundation/tokens/cn';

interface Props {
  ref: Ref<BottomSheetHandle>;
  entityDisplayName: string;
  /** What one agrees to by turning texts on. */
  checkoutAgreementString: string;
  onOptIn: () => void;
  onClose: () => void;
}

export const OptinPopUpBottomSheet = ({ ref, entityDisplayName, checkoutAgreementString, onOptIn, onClose }: Props) => (
  <BottomSheetContent
    ref={ref}
    snapPoints={['90%']}
    onDismiss={onClose}
    footerComponent={(footer) => (
      <BottomSheetFooter bottomSheetFooterProps={footer} className="gap-3">
        <Button size="lg" shape="pill" onPress={onOptIn}>
          Enable notifications
        </Button>
        <BottomSheetCloseTrigger asChild>
          <Button variant="outline" size="lg" shape="pill">
            Maybe later
          </Button>
        </BottomSheetCloseTrigger>
      </BottomSheetFooter>
    )}
  >
    <CloseOnBrowserBack onClose={onClose} />
    <BottomSheetScrollView contentContainerStyle={{ paddingBottom: FOOTER_HEIGHT }}>
      <Column gap={4} className="px-4">
        <Column align="center" gap={3} className="pb-2">
          <Icon as={BellRing} size={32} className="text-primary" />
          <Text variant="large" role="heading" className="text-2xl">
            Stay in the Loop
          </Text>
          <Text className="text-center">
            You're now following {entityDisplayName}, but you won't receive notifications about their updates.
          </Text>
        </Column>
        <Choice
          icon={Bell}
          iconClassName="text-primary"
          badgeClassName="bg-primary/10"
          title="Get Notified"
          text="Be the first to hear about new events, exclusive updates, and special invitations."
        />
        <Choice
          icon={BellOff}
          iconClassName="text-muted-foreground"
          badgeClassName="bg-muted"
          title="Stay in the dark"
          text="Without notifications, you might miss out on important updates!"
        />
        <Text variant="xsmall" className="text-muted-foreground">
          By pressing enable notifications, {checkoutAgreementString}
        </Text>
      </Column>
    </BottomSheetScrollView>
  </BottomSheetContent>
);

const FOOTER_HEIGHT = 150;

/** Closes the sheet at a browser's Back. It stands inside, because an offer that hasn't risen yet outlives the page. */
function CloseOnBrowserBack({ onClose }: Pick<Props, 'onClose'>) {
  useBrowserBack(onClose);
  return null;
}

interface ChoiceProps {
  icon: ComponentProps<typeof Icon>['as'];
  iconClassName: string;
  badgeClassName: string;
  title: string;
  text: string;
}

const Choice = ({ icon, iconClassName, badgeClassName, title, text }: ChoiceProps) => (
  <View className="flex-row items-center gap-4 rounded-2xl border border-border bg-card p-4">
    <View className={cn('size-12 items-center justify-center rounded-full', badgeClassName)}>
      <Icon as={icon} size={24} className={iconClassName} />
    </View>
    <View className="flex-1 gap-1">
      <Text className="font-sans-medium">{title}</Text>
      <Text variant="muted">{text}</Text>
    </View>
  </View>
);
