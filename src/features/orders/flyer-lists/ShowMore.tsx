import { useState } from 'react';
import { ActivityIndicator, View } from 'react-native';
import { LegacyChip } from '@/ui/foundation/press/LegacyChip';
import { Header } from '@/ui/foundation/text/Header';
import { Colors } from '@/ui/foundation/tokens/colors';
import { Spacing } from '@/ui/foundation/tokens/measures';
import type { ListPages } from '../lists/listPropsOf';

interface Props extends Pick<ListPages, 'hasNextPage' | 'isFetchingNextPage' | 'fetchNextPage'> {
  /** Shown to who has asked for more until there was none. */
  endText: string;
}

export function ShowMore({ hasNextPage, isFetchingNextPage, fetchNextPage, endText }: Props) {
  const [wasPressed, setWasPressed] = useState(false);
  const showMore = () => {
    setWasPressed(true);
    fetchNextPage();
  };
  return (
    <View style={{ alignItems: 'center', padding: Spacing.XXL }}>
      {isFetchingNextPage && <ActivityIndicator size="small" color={Colors.white} />}
      {hasNextPage && !isFetchingNextPage && <LegacyChip active title="Show More" onPress={showMore} />}
      {!hasNextPage && wasPressed && <Header variants={['h5', 'grey', 'center']}>{endText}</Header>}
    </View>
  );
}
