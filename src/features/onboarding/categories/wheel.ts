import { Dimensions } from 'react-native';
import { MAX_APP_WIDTH } from '@/ui/foundation/tokens/measures';

/** `x` and `y` are counted from the middle of the wheel. */
export type Anchor = { x: number; y: number; z: number; scale: number; blur: number; tint: number };

/** The places of the cards, from the front around to the right, on a window of 393 points or more. */
const ANCHORS: Anchor[] = [
  { x: 0, y: 88, z: 8, scale: 1, blur: 0, tint: 0 },
  { x: 172, y: 34, z: 6, scale: 0.8, blur: 1, tint: 0.1 },
  { x: 181, y: -61, z: 4, scale: 0.52, blur: 2, tint: 0.2 },
  { x: 117, y: -117, z: 2, scale: 0.5, blur: 2.5, tint: 0.3 },
  { x: 6, y: -138, z: 1, scale: 0.47, blur: 3, tint: 0.6 },
  { x: -105, y: -117, z: 2, scale: 0.5, blur: 2.5, tint: 0.3 },
  { x: -168, y: -61, z: 4, scale: 0.52, blur: 2, tint: 0.2 },
  { x: -160, y: 34, z: 6, scale: 0.8, blur: 1, tint: 0.1 },
];

function widthFactor(width: number) {
  if (width <= 320) return 0.75;
  if (width <= 375) return 0.75 + (0.1 * (width - 320)) / 55;
  return Math.min(1, 0.85 + (0.15 * (width - 375)) / 18);
}

export const WHEEL_WIDTH = Math.min(Dimensions.get('window').width, MAX_APP_WIDTH);

const scaled = (size: number) => Math.round(size * widthFactor(WHEEL_WIDTH));

export const WHEEL_HEIGHT = scaled(400);
export const WHEEL_POSITIONS = ANCHORS.map((anchor) => ({ ...anchor, x: scaled(anchor.x), y: scaled(anchor.y) }));
export const TOTAL_POSITIONS = ANCHORS.length;
export const CARD_SIZE = scaled(246);
export const BORDER_RADIUS = 8;
export const SLIDE_IN_OFFSET = scaled(80);
export const SLIDE_IN_STAGGER_DURATION_MS = 100;
export const SLIDE_IN_DURATION_MS = 600;
export const SNAP_DURATION_MS = 300;
/** How many cards the ring turns for each point that the finger moves. */
export const PAN_SENSITIVITY_FACTOR = 0.004;
/** For how many seconds the speed of the release carries on. */
const VELOCITY_DAMPING_COEFFICIENT = 0.05;

/** A place on a ring of this length, from 0 on. */
export function wrap(place: number, length: number) {
  'worklet';
  return ((place % length) + length) % length;
}

/** A property's value between two anchors; after the last one comes the first again. */
export function interpolatePosition(positions: Anchor[], position: number, property: keyof Anchor) {
  'worklet';
  const place = wrap(position, positions.length);
  const lower = Math.floor(place);
  const from = positions[lower % positions.length][property];
  const to = positions[(lower + 1) % positions.length][property];
  return from + (to - from) * (place - lower);
}

/** `velocity` is in cards a second. */
export function snapToNearest(current: number, velocity: number) {
  'worklet';
  return Math.round(current + velocity * VELOCITY_DAMPING_COEFFICIENT);
}
