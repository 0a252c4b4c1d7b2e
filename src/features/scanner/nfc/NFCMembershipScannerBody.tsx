import { CircleCheck, CircleX } from 'lucide-react-native';
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { DOOR_CALL } from '@/services/api/doorCalls';
import { explainFailure } from '@/services/api/errors';
import { trpc } from '@/services/api/trpc';
import { useWrite } from '@/services/api/useWrite';
import { haptic } from '@/ui/foundation/press/haptics';
import { LegacyButton } from '@/ui/foundation/press/LegacyButton';
import { Header } from '@/ui/foundation/text/Header';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';
import { ResultPanel, ScanPrompt } from '../panel/bodyStates';
import { useOnce } from '../panel/useOnce';

interface Props {
  nfcTagPayload: string;
  nfcTagSerial: string;
  eventId: string;
  scanning: boolean;
  errorMsg: string | null;
  resumeScanningHandler: () => void;
}

type Verdict = { isValid: boolean; lines: (string | undefined)[] };

/** Has the server check one membership tag, and shows what it says. */
export function NFCMembershipScannerBody({
  nfcTagPayload,
  nfcTagSerial,
  eventId,
  scanning,
  errorMsg,
  resumeScanningHandler,
}: Props) {
  const verdict = useVerdict({ eventId, nfcPayload: nfcTagPayload, nfcSerialNumber: nfcTagSerial });
  if (errorMsg || scanning) return <ScanPrompt message={errorMsg} hint="Tap NFC Tag to Scan" />;

  return (
    <ResultPanel>
      <View style={styles.tag}>
        <Header variants={['h4', 'center']}>NFC Membership Scan</Header>
        <Paragraph variants={['small', 'center', 'whiteWithOpacity']} numberOfLines={2}>
          Tag ID: {nfcTagPayload}
        </Paragraph>
      </View>
      <View role="status" style={styles.result}>
        {verdict ? (
          <VerdictView {...verdict} />
        ) : (
          <>
            <ActivityIndicator size="large" color={Colors.white} />
            <Paragraph variants={['medium', 'center']}>Validating membership...</Paragraph>
          </>
        )}
      </View>
      {verdict && (
        <LegacyButton variant="gold" onPress={resumeScanningHandler}>
          {verdict.isValid ? 'Scan Another' : 'Try Again'}
        </LegacyButton>
      )}
    </ResultPanel>
  );
}

function useVerdict(tag: { eventId: string; nfcPayload: string; nfcSerialNumber: string }) {
  const [verdict, setVerdict] = useState<Verdict>();
  const decide = (isValid: boolean, ...lines: Verdict['lines']) => {
    haptic(isValid ? 'success' : 'error');
    setVerdict({ isValid, lines });
  };
  const { mutate } = useScanAndValidateNFC({
    onSuccess({ success, message, userDescription, membershipDescription }) {
      if (success) decide(true, 'Valid membership', userDescription, membershipDescription);
      else decide(false, message || 'Invalid membership');
    },
    onError: (error) => decide(false, 'Error validating membership', explainFailure(error)),
  });
  useOnce(() => mutate(tag));
  return verdict;
}

type Options = Parameters<typeof trpc.scanning.scanAndValidateNFC.mutationOptions>[0];

const useScanAndValidateNFC = (options?: Options) =>
  useWrite(trpc.scanning.scanAndValidateNFC.mutationOptions({ ...DOOR_CALL, ...options }), {
    changes: 'nothing',
  });

function VerdictView({ isValid, lines }: Verdict) {
  const [Sign, color] = isValid ? [CircleCheck, Colors.success] : [CircleX, Colors.error];
  return (
    <>
      <Sign size={96} strokeWidth={1.25} color={color} />
      <Header variants={['h3', 'center']} style={{ color }}>
        {isValid ? 'Membership Validated' : 'Invalid Membership'}
      </Header>
      {lines.filter(Boolean).map((line) => (
        <Paragraph key={line} variants={['medium', 'center']}>
          {line}
        </Paragraph>
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  tag: { gap: Spacing.S, paddingTop: Spacing.XL },
  result: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: Spacing.L },
});
