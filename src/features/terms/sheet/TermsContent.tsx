import { ArrowUpRight } from 'lucide-react-native';
import type { ComponentProps } from 'react';
import { Linking } from 'react-native';
import { ACCEPT_TERMS_OF_SERVICE_UI as TEXTS } from '@/domain/accounts/termsOfService';
import { Checkbox } from '@/ui/controls/choice/Checkbox';
import { Icon } from '@/ui/foundation/icons/Icon';
import { Row } from '@/ui/foundation/layout/stacks';
import { useToast } from '@/ui/foundation/overlays/Toast';
import { Button } from '@/ui/foundation/press/Button';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { BottomSheetFooter, BottomSheetScrollView } from '@/ui/foundation/sheets/BottomSheet';
import { Text } from '@/ui/foundation/text/Text';
import type { useTermsAcceptanceGate } from './useTermsAcceptanceGate';

type Gate = ReturnType<typeof useTermsAcceptanceGate>;

export const TermsContent = ({ gate: { termsOfService, isChecked, setIsChecked } }: { gate: Gate }) => (
  <BottomSheetScrollView className="mx-4" contentContainerStyle={{ gap: 16 }}>
    <Text role="heading" className="text-center font-sans-bold">
      {TEXTS.TITLE}
    </Text>
    <Text variant="xsmall" className="text-center text-foreground/80">
      {TEXTS.DESCRIPTION}
    </Text>
    <TermsLink address={termsOfService?.termsContent} />
    <Row gap={3} className="min-h-12 rounded-lg border border-border/50 bg-sidebar px-4">
      <Checkbox value={isChecked} onChange={setIsChecked} style={{ flex: 1, minHeight: 44 }}>
        <Text variant="small">{TEXTS.CHECKBOX_LABEL}</Text>
      </Checkbox>
    </Row>
  </BottomSheetScrollView>
);

function TermsLink({ address }: { address?: string }) {
  const { showToast } = useToast();
  const open = () =>
    address &&
    Linking.openURL(address).catch(() => showToast({ type: 'error', title: 'Error', subtitle: 'Failed to open link' }));
  return (
    <Pressable
      role="link"
      onPress={open}
      className="min-h-12 flex-row items-center justify-between rounded-lg bg-secondary px-4 py-3"
    >
      <Text variant="small" className="font-sans-bold">
        {TEXTS.TERMS_LINK_TEXT}
      </Text>
      <Icon as={ArrowUpRight} size={20} />
    </Pressable>
  );
}

type FooterProps = { gate: Gate } & Pick<ComponentProps<typeof BottomSheetFooter>, 'bottomSheetFooterProps'>;

export const SubmitFooter = ({
  gate: { formattedDate, isChecked, isAccepting, handleSubmit },
  bottomSheetFooterProps,
}: FooterProps) => (
  <BottomSheetFooter bottomSheetFooterProps={bottomSheetFooterProps} className="gap-3">
    <Text variant={formattedDate ? 'xsmall' : 'small'} className="text-center">
      {formattedDate ? TEXTS.SUBMIT_WITH_DATE(formattedDate) : TEXTS.SUBMIT_WITHOUT_DATE}
    </Text>
    <Button
      variant={isChecked ? 'default' : 'outline'}
      size="lg"
      shape="pill"
      disabled={!isChecked || isAccepting}
      onPress={handleSubmit}
    >
      {isAccepting ? TEXTS.BUTTON_SUBMITTING : TEXTS.BUTTON_SUBMIT}
    </Button>
  </BottomSheetFooter>
);
