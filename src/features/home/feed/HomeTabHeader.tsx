/*
 * Draws the home header over the feed: a logo, the title with the chosen place, and a row of
 * filters with a search button. What changes with scrolling comes as animated styles from one
 * hook, and these are laid over the fixed styles here. A press on the place opens the location
 * modal, while search navigates away. The panel is built once and gets a blur around it on iOS
 * only.
 */
import { ChevronDown, Search } from 'lucide-react-native';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useNavigateToSearch } from '@/shell/navigation/go/discover';
import { Icon } from '@/ui/foundation/icons/Icon';
import { VexoLogo } from '@/ui/foundation/icons/marks';
import { VEXOBlurView } from '@/ui/foundation/layout/BlurView';
import { usePlatform } from '@/ui/foundation/layout/usePlatform';
import { Pressable } from '@/ui/foundation/press/Pressable';
import { PressableScaled } from '@/ui/foundation/press/PressableScaled';
import { Text } from '@/ui/foundation/text/Text';
import { THEME } from '@/ui/foundation/tokens/theme';
import { HeaderFilters } from '../filters/HeaderFilters';
import { useHomeTabFiltersContext } from '../filters/HomeTabFiltersContext';
import { useHomeTabModalsContext } from '../filters/HomeTabModalsContext';
import { FEED_WIDTH, SIDE_INSET, TAILS } from './measures';
import {
  BOTTOM_CONTAINER_HEIGHT,
  containerWidth,
  EXPANDED_TITLE_SIZE,
  MARGIN_BOTTOM,
  TOP_CONTAINER_HEIGHT,
  useHomeTabHeaderStyles,
  VEXO_LOGO_SIZE,
} from './useHomeTabHeaderStyles';

/** Lies over the feed. As that scrolls, the place moves up into a bar, and the filters come and go. */
export function HomeTabHeader() {
  const { where, locationText } = useHomeTabFiltersContext();
  const { openModal } = useHomeTabModalsContext();
  const navigateToSearch = useNavigateToSearch();
  const { isIOS } = usePlatform();
  // Other platforms get 12 more above the content: a safe area of 24 gives 36 there and 24 on iOS.
  // The same number pads the panel and goes to the styles hook, so both count from one start.
  const safeAreaTop = useSafeAreaInsets().top + (isIOS ? 0 : 12);
  const moving = useHomeTabHeaderStyles(safeAreaTop);

  // 'Near Me' wouldn't read well after 'in', so the title is then a sentence of its own above the
  // place. Search is called through an arrow function, which keeps the press event from reaching
  // `navigateToSearch` as an argument.
  const panel = (
    <Animated.View style={[{ paddingTop: safeAreaTop }, moving.panel]}>
      <View style={styles.titleBlock}>
        <Animated.View aria-hidden style={[styles.logo, moving.logo]}>
          <VexoLogo width={VEXO_LOGO_SIZE} height={VEXO_LOGO_SIZE} color={THEME.dark.primary} />
        </Animated.View>
        <Animated.View style={moving.title}>
          <Text role="heading" numberOfLines={1} allowFontScaling={false} className="font-display" style={styles.large}>
            {where === 'Near Me' ? 'Find your world' : 'Find your world in'}
          </Text>
        </Animated.View>
        <Animated.View style={[styles.place, moving.place]}>
          <Pressable
            role="button"
            accessibilityHint="Changes the place"
            onPress={() => openModal('EVENT_LOCATION_SELECTOR')}
            className="flex-row items-center gap-1 self-start active:opacity-80"
            style={styles.placeButton}
          >
            <Text
              numberOfLines={1}
              allowFontScaling={false}
              className="font-display"
              style={[styles.large, styles.placeText]}
            >
              {locationText}
            </Text>
            <Icon as={ChevronDown} size={20} strokeWidth={2} />
          </Pressable>
        </Animated.View>
      </View>
      <Animated.View style={[styles.filters, moving.filters]}>
        <HeaderFilters filters={['date', 'price']} />
        <PressableScaled aria-label="Search" withHaptic onPress={() => navigateToSearch()} style={styles.search}>
          <Icon as={Search} size={24} className="text-primary" />
        </PressableScaled>
      </Animated.View>
    </Animated.View>
  );

  // The box clips its panel and takes no touches itself, only through its children.
  return (
    <Animated.View style={[styles.box, moving.box]}>
      {isIOS ? (
        <VEXOBlurView tint="dark" intensity={100}>
          {panel}
        </VEXOBlurView>
      ) : (
        panel
      )}
    </Animated.View>
  );
}

/**
 * The `TAILS` padding gives descenders room below a line no higher than its font, and the equal
 * negative margin keeps that room out of the layout. The place button works the same way: 19 above
 * and 10 below enlarge its touch area and move nothing. Its text stops 48 short of the feed's
 * width, which leaves room for the gap and the arrow of 20.
 */
const styles = StyleSheet.create({
  box: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1, overflow: 'hidden', pointerEvents: 'box-none' },
  // The title lies over the filter row, which slides under it and stays within reach through the title's empty part.
  titleBlock: {
    height: TOP_CONTAINER_HEIGHT,
    marginHorizontal: SIDE_INSET,
    justifyContent: 'space-between',
    zIndex: 1,
    pointerEvents: 'box-none',
  },
  logo: { position: 'absolute', top: 0, left: 0 },
  large: {
    fontSize: EXPANDED_TITLE_SIZE,
    lineHeight: EXPANDED_TITLE_SIZE,
    letterSpacing: -0.72,
    paddingBottom: TAILS,
    marginBottom: -TAILS,
  },
  place: { width: containerWidth },
  // The place keeps a finger's height when it has shrunk into the bar, and stays off the filters when it hasn't.
  placeButton: { paddingTop: 19, marginTop: -19, paddingBottom: 10, marginBottom: -10 },
  placeText: { maxWidth: FEED_WIDTH - 48 },
  filters: {
    height: BOTTOM_CONTAINER_HEIGHT,
    marginBottom: MARGIN_BOTTOM,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
  },
  search: { padding: SIDE_INSET },
});
