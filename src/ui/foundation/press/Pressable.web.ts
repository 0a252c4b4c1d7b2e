// A browser knows no `hitSlop`: a rule in global.css widens its small controls.
export { Pressable } from 'react-native';
