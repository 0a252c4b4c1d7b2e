import { Image, type ImageLoadEventData } from 'expo-image';
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { alert } from '@/platform/dialogs/alert';
import { NativeHeader } from '@/shell/page/NativeHeader';
import { TabBarSpacingView } from '@/ui/foundation/layout/TabBarSpacingView';
import { PressableScaled } from '@/ui/foundation/press/PressableScaled';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { BorderRadius, Spacing } from '@/ui/foundation/tokens/measures';
import { MediaCell } from './stress/MediaCell';
import { allocateData, buildMedia, type MediaItem } from './stress/media';

type Load = { media: MediaItem[]; data: string[] };

const NOTHING: Load = { media: [], data: [] };
const NO_COUNTS = { memory: 0, disk: 0, network: 0 };

const clearCaches = () =>
  Promise.all([Image.clearMemoryCache(), Image.clearDiskCache()]).then(
    () => alert('Caches Cleared', 'All image caches (memory + disk) have been cleared.'),
    (error) => alert('Error', `Failed to clear caches: ${error}`),
  );

const offer = (title: string, message: string, text: string, onPress: () => void) =>
  alert(title, message, [
    { text, onPress },
    { text: 'Cancel', style: 'cancel' },
  ]);

/** Fills the memory with pictures and text, to watch how a phone and the picture caches cope. */
export function MemoryStressTest() {
  const [{ media }, setLoad] = useState(NOTHING);
  const [counts, setCounts] = useState(NO_COUNTS);
  const [isLoading, setLoading] = useState(false);
  const [showsGifs, setShowsGifs] = useState(true);
  const [usesCache, setUsesCache] = useState(true);

  function load() {
    setLoading(true);
    setCounts(NO_COUNTS);
    alert('Memory Stress Test', 'Loading 100 images, 50 GIFs, and allocating 100MB data...');
    // The work blocks the screen, so it begins a turn later, when the button shows its state.
    setTimeout(() => {
      setLoad({ media: buildMedia(), data: allocateData() });
      setLoading(false);
    });
  }

  function unmount() {
    setLoad(NOTHING);
    setCounts(NO_COUNTS);
    alert('Memory Cleared', 'All media and data have been cleared.');
  }

  function count({ cacheType }: ImageLoadEventData) {
    const origin = cacheType === 'memory' || cacheType === 'disk' ? cacheType : 'network';
    setCounts((before) => ({ ...before, [origin]: before[origin] + 1 }));
  }

  const toggleGifs = () =>
    offer(
      'GIF Rendering',
      `GIFs are currently ${showsGifs ? 'RENDERED' : 'NOT RENDERED'}.\n\nWhen OFF, GIFs won't load or consume memory.`,
      showsGifs ? 'Hide GIFs' : 'Show GIFs',
      () => setShowsGifs(!showsGifs),
    );

  const toggleCache = () =>
    offer(
      'Image Cache Policy',
      `Cache is currently ${usesCache ? 'ENABLED (memory)' : 'DISABLED (none)'}.\n\nDisabling cache forces each image to load fresh, consuming more memory.`,
      usesCache ? 'Disable Cache' : 'Enable Cache',
      () => setUsesCache(!usesCache),
    );

  const gifCount = media.filter(({ type }) => type === 'gif').length;
  return (
    <View style={styles.screen}>
      <NativeHeader headerTitle="🔥 Memory Stress Test" />
      <View style={styles.controls}>
        <Paragraph variants={['small', 'center']}>{`Images: ${media.length - gifCount} | GIFs: ${gifCount}`}</Paragraph>
        {counts !== NO_COUNTS && (
          <Paragraph variants={['xs', 'center']}>
            <Text style={{ color: Colors.green }}>{`🟢 Memory: ${counts.memory}  `}</Text>
            <Text style={{ color: Colors.badgeBlue }}>{`🔵 Disk: ${counts.disk}  `}</Text>
            <Text style={{ color: Colors.red }}>{`🔴 Network: ${counts.network}`}</Text>
          </Paragraph>
        )}
        <View style={styles.row}>
          <Control
            color={Colors.red}
            disabled={isLoading}
            onPress={load}
            text={isLoading ? 'Loading...' : '💥 Load 100 Images + 50 GIFs'}
          />
        </View>
        <View style={styles.row}>
          <Control color={Colors.borderDark} onPress={unmount} text="🗑️ Unmount images" />
          <Control color={Colors.backgroundPurple} onPress={clearCaches} text="🧹 Clear caches" />
        </View>
        <View style={styles.row}>
          <Control
            color={showsGifs ? Colors.orange : Colors.borderDark}
            onPress={toggleGifs}
            text={showsGifs ? '🎬 GIFs: ON' : '⏸️ GIFs: OFF'}
          />
          <Control
            color={usesCache ? Colors.borderDark : Colors.pumpkinOrange}
            onPress={toggleCache}
            text={usesCache ? '💾 Cache: ON' : '🚫 Cache: OFF'}
          />
        </View>
      </View>
      {media.length > 0 && (
        // A recycling list would let go of pictures, and all are to be held at once.
        <ScrollView>
          <View style={styles.grid}>
            {media.map((item, index) => (
              <MediaCell
                key={item.uri}
                item={item}
                position={index + 1}
                showsGifs={showsGifs}
                cachePolicy={usesCache ? 'memory-disk' : 'none'}
                onLoad={count}
              />
            ))}
          </View>
          <TabBarSpacingView />
        </ScrollView>
      )}
    </View>
  );
}

type ControlProps = { text: string; color: string; disabled?: boolean; onPress: () => void };

const Control = ({ text, color, ...pressable }: ControlProps) => (
  <PressableScaled {...pressable} style={[styles.control, { backgroundColor: color }]}>
    <Paragraph variants={['xs', 'bold', 'center']}>{text}</Paragraph>
  </PressableScaled>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.black },
  controls: { gap: Spacing.S, padding: Spacing.M },
  row: { flexDirection: 'row', gap: Spacing.S },
  control: { flex: 1, minHeight: 44, justifyContent: 'center', padding: Spacing.S, borderRadius: BorderRadius.S },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
});
