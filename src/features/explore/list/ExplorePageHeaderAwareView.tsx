import { StyleSheet, View, type ViewProps } from 'react-native';
import { useExplorePageContext } from '../filters/ExplorePageContext';

/** Fills its parent, and starts its content below the floating header. */
export function ExplorePageHeaderAwareView({ style, ...view }: ViewProps) {
  const { searchAndTabSectionHeight } = useExplorePageContext();
  return <View {...view} style={[StyleSheet.absoluteFill, { paddingTop: searchAndTabSectionHeight }, style]} />;
}
