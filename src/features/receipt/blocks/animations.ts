import { Easing, FadeIn, FadeInDown, FadeOut, ZoomIn } from 'react-native-reanimated';

const spreading = Easing.bezier(0.5, 0, 0.2, 1);
const settling = Easing.bezier(0.22, 1, 0.36, 1);

/** The second in which an order is there: the event's colour bursts out of the dark, and the news rises on it. */
export const animations = {
  waiting: FadeOut.duration(250),
  color: ZoomIn.duration(600).easing(spreading),
  page: FadeIn.delay(250).duration(250),
  title: FadeInDown.delay(250).duration(500).easing(settling),
  flyer: FadeInDown.delay(300).duration(600).easing(settling),
  actions: FadeIn.delay(500),
};
