import { countsAsPress } from './countsAsPress';

// All clicks of the page pass here, so the second half of a double tap presses no link and no library's control, either.
document.addEventListener(
  'click',
  (event) => {
    const isFromKey = event.detail === 0;
    const isInField = event.target instanceof Element && event.target.closest('input, textarea');
    if (isFromKey || isInField || countsAsPress(event.pageX, event.pageY, event.timeStamp)) return;
    event.stopPropagation();
    event.preventDefault();
  },
  true,
);

// react-native-web leaves Enter on a link to the browser, which opens only those with an address.
document.addEventListener(
  'keydown',
  ({ key, repeat, target }) => {
    const isOnLink = target instanceof HTMLElement && target.matches('[role=link]:not([href])');
    if (isOnLink && key === 'Enter' && !repeat) target.click();
  },
  true,
);

// A browser knows no `hitSlop`: a rule in global.css widens its small controls.
// biome-ignore lint/style/noRestrictedImports: this is what takes its place
export { Pressable } from 'react-native';
