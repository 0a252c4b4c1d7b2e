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

// A browser knows no `hitSlop`: a rule in global.css widens its small controls.
// biome-ignore lint/style/noRestrictedImports: this is what takes its place
export { Pressable } from 'react-native';
