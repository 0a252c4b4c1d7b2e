// A browser knows no `hitSlop`: a rule in global.css widens its small controls.
// biome-ignore lint/style/noRestrictedImports: this is what takes its place
export { Pressable } from 'react-native';
