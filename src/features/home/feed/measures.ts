import { Dimensions } from 'react-native';
import { MAX_APP_WIDTH } from '@/ui/foundation/tokens/measures';

/** The window's width is read once: the carousels snap to sizes that never change. */
export const FEED_WIDTH = Math.min(Dimensions.get('window').width, MAX_APP_WIDTH);
export const SIDE_INSET = 12;

/** A line as high as its letters would cut off their tails, so it gets this padding, and a margin that takes it back. */
export const TAILS = 6;

/** What the feed leaves free for the header, below the safe area. */
export const getExpandedHeaderHeight = (isAndroid: boolean) => (isAndroid ? 142 : 130);
