/*
 * Shows a link to a kickoff session when the dynamic configuration switches it on and gives it a
 * target. Text and target come from the configuration too, so both can change without a new build.
 */
import { ExternalLink } from 'lucide-react-native';
import { StyleSheet } from 'react-native';
import { useDynamicConfig } from '@/services/flags/useDynamicConfig';
import { useNavigateToMultiSessionEventPage } from '@/shell/navigation/go/event';
import { openOutsideLink } from '@/shell/sharing/openLinks';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';

/** Invites new organizers to a session, while the operators offer one. */
export function ConfiguredKickoffSessionLink() {
  const config = useDynamicConfig({ dynamicConfigKey: 'kickoff_session_link' });
  const navigateToSeries = useNavigateToMultiSessionEventPage();
  // An address for the event page inside the app. When both are set it wins over url, which opens
  // outside the app.
  const mseUrl = config?.get('mseUrl', '');
  const url = config?.get('url', '') ?? '';
  // Nothing is drawn while there is no configuration, while show is off, or when both addresses
  // are empty, as a press would then lead nowhere.
  if (!config?.get('show', false) || !(mseUrl || url)) return null;
  return (
    <KickoffSessionLink
      text={config.get('linkText', 'Join a Kickoff Session')}
      onClick={() => (mseUrl ? navigateToSeries({ url: mseUrl }) : openOutsideLink(url))}
    />
  );
}

/**
 * Only draws the link; where it leads is up to onClick.
 */
const KickoffSessionLink = ({ text, onClick }: { text: string; onClick: () => void }) => (
  <Pressable role="link" onPress={onClick} style={styles.link}>
    <Paragraph variants={['small', 'center']}>{text}</Paragraph>
    <ExternalLink size={14} color={Colors.white} />
  </Pressable>
);

const styles = StyleSheet.create({
  link: { minHeight: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: Spacing.S },
});
