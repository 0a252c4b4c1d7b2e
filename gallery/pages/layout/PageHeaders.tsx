/*
 * Puts VexoPageHeader through its layouts: floating over a picture, blurred above a gradient, with
 * a long title and two actions, and with children instead of slots. Each header sits in a small
 * clipped frame, and presses wired up here go to the report. A last specimen shows BackButton with
 * its own handler and two shadow tokens on plain squares.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Bell } from 'lucide-react-native';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { BackButton } from '@/ui/controls/header/BackButton';
import { DEFAULT_ICON_SIZE, VexoPageHeader } from '@/ui/controls/header/VexoPageHeader';
import { ShareButton } from '@/ui/controls/links/ShareButton';
import { Row } from '@/ui/foundation/layout/stacks';
import { VexoImage } from '@/ui/foundation/media/VexoImage';
import { LegacyButton } from '@/ui/foundation/press/LegacyButton';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Shadows } from '@/ui/foundation/tokens/shadows';
import { pictures } from '../../pictures';
import { useReport } from '../../report';
import { Specimen } from '../../Specimen';

/**
 * The fixed height gives the absolutely filled picture and the flex: 1 gradient something to fill.
 * Clipping keeps both inside the rounded corners.
 */
const Screen = ({ children }: PropsWithChildren) => (
  <View style={{ height: 200, overflow: 'hidden', borderRadius: 16, backgroundColor: Colors.backgroundDark }}>
    {children}
  </View>
);

export function PageHeaders() {
  const report = useReport();
  // One element serves three headers. An element is only a description, so each place mounts its
  // own button, and all of them report the same name.
  const share = <ShareButton onPress={() => report('share')} />;
  // In the floating case the picture comes before the header, so the header is painted on top of
  // it. The center slot takes either a string or an element, and two right-hand actions go in as
  // one fragment. The header with children still gets a center text, to show that the children
  // take its place. In the shadow row, later entries of a style array win, so the second square
  // shows whether Shadows.none cancels what Shadows.dark set.
  return (
    <>
      <Specimen name="floating over a picture">
        <Screen>
          <VexoImage source={{ uri: pictures.panorama }} style={StyleSheet.absoluteFill} />
          <VexoPageHeader
            float
            leftAction="back"
            center={<LegacyButton onPress={() => report('tickets')}>My tickets</LegacyButton>}
            rightAction={share}
            onHeightSet={(height) => report('onHeightSet', height)}
          />
        </Screen>
      </Specimen>
      <Specimen name="blurred, with a title">
        <Screen>
          <VexoPageHeader background="blur" leftAction="back" center="Neon Harbour" rightAction={share} />
          <LinearGradient colors={['#5530aa', '#cc3366']} style={{ flex: 1 }} />
        </Screen>
      </Specimen>
      <Specimen name="a long title, two actions">
        <Screen>
          <VexoPageHeader
            leftAction="back"
            center="The longest night of the year, with everybody who ever played here"
            rightAction={
              <>
                <Bell size={DEFAULT_ICON_SIZE} color={Colors.white} />
                {share}
              </>
            }
          />
          <Paragraph style={{ padding: 16 }}>Without float, the content begins below the header.</Paragraph>
        </Screen>
      </Specimen>
      <Specimen name="children in place of the slots">
        <Screen>
          <VexoPageHeader leftAction="back" center="Not shown">
            <Paragraph>Only this</Paragraph>
          </VexoPageHeader>
        </Screen>
      </Specimen>
      <Specimen name="BackButton with a press of its own; shadows: dark, none">
        <Row className="rounded-2xl bg-neutral-700 p-6" gap={10}>
          <BackButton size={30} onPress={() => report('back')} />
          <View style={[{ width: 60, height: 60, backgroundColor: Colors.white }, Shadows.dark]} />
          <View style={[{ width: 60, height: 60, backgroundColor: Colors.white }, Shadows.dark, Shadows.none]} />
        </Row>
      </Specimen>
    </>
  );
}
