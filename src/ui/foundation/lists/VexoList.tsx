import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { useFocusEffect, useScrollToTop } from 'expo-router';
import {
  createContext,
  Fragment,
  type ReactNode,
  type Ref,
  type RefObject,
  useContext,
  useEffect,
  useImperativeHandle,
  useRef,
} from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { TabBarSpacingView } from '../layout/TabBarSpacingView';
import { LoadFailure, type LoadFailureProps } from '../loading/LoadFailure';
import { Colors } from '../tokens/colors';
import { ListCell } from './ListCell';
import { type Refresh, useRefresh, validCount, validGap } from './listRules';
import { RefreshControl } from './RefreshControl';

type HandledHere =
  | 'data'
  | 'CellRendererComponent'
  | 'contentContainerStyle'
  | 'ItemSeparatorComponent'
  | 'ListEmptyComponent'
  | 'ListFooterComponent'
  | 'onRefresh'
  | 'refreshControl'
  | 'refreshing'
  | 'showsVerticalScrollIndicator';

/** What every list shows around its rows: when it failed, while it loads, when it is empty, when it is pulled. */
export interface ListStateProps {
  /** The space between rows, and between skeletons. */
  gap?: number;
  /** What `failureOf` gives. Shown while there are no rows, before skeletons and `EmptyComponent`. */
  failure?: LoadFailureProps;
  loading?: boolean;
  SkeletonComponent?: ReactNode;
  numSkeleton?: number;
  EmptyComponent?: ReactNode;
  refresh?: Refresh;
  RefreshColor?: string;
}

export type VexoListProps<Item> = Omit<FlashListProps<Item>, HandledHere> &
  ListStateProps & {
    ref?: Ref<FlashListRef<Item>>;
    data?: readonly Item[] | null;
    ListFooterComponent?: ReactNode;
    /** Keeps the end of the list clear of the tab bar. */
    tabBarAwareFooter?: boolean;
    contentContainerStyle?: StyleProp<ViewStyle>;
    scrollToTopOnFocus?: boolean;
    /** For the list of a tab's first screen: a press on that tab, while it shows, leads back to the top. */
    scrollToTopOnTabPress?: boolean;
    /** What the rows were searched for, in a field outside the list. Another search begins at the top. */
    search?: string;
  };

/** The app's vertical list. Its rows are recycled: what a row remembers must follow its item. */
export function VexoList<Item>({
  ref,
  data,
  gap,
  failure,
  loading = false,
  SkeletonComponent,
  numSkeleton,
  EmptyComponent,
  refresh,
  RefreshColor = Colors.white,
  ListFooterComponent,
  tabBarAwareFooter = true,
  contentContainerStyle,
  scrollToTopOnFocus = false,
  scrollToTopOnTabPress = false,
  search,
  ...list
}: VexoListProps<Item>) {
  const listRef = useRef<FlashListRef<Item>>(null);
  useImperativeHandle(ref, () => listRef.current as FlashListRef<Item>);
  const { refreshing, onRefresh } = useRefresh(refresh);
  const space = validGap(gap);
  const contentStyle = StyleSheet.flatten<ViewStyle>([styles.content, contentContainerStyle]);
  const { paddingTop } = contentStyle;

  return (
    <GapContext value={space}>
      {scrollToTopOnFocus && <ScrollToTopOnFocus listRef={listRef} />}
      {scrollToTopOnTabPress && <ScrollToTopOnTabPress listRef={listRef} />}
      {search !== undefined && <ScrollToTop key={search} listRef={listRef} />}
      <FlashList
        // It would hold on to its first row, and keep what comes above it out of sight.
        maintainVisibleContentPosition={{ disabled: true }}
        {...list}
        // For 0, a browser tells only of a scroll's start and end, and the list runs out of rows between them.
        scrollEventThrottle={list.scrollEventThrottle || 16}
        ref={listRef}
        data={Array.isArray(data) ? data : []}
        CellRendererComponent={ListCell}
        ItemSeparatorComponent={Separator}
        contentContainerStyle={contentStyle}
        showsVerticalScrollIndicator={false}
        refreshControl={
          refresh && (
            <RefreshControl
              refreshing={refreshing}
              onRefresh={onRefresh}
              color={RefreshColor}
              // The spinner starts where the content does: below a floating header.
              progressViewOffset={typeof paddingTop === 'number' ? paddingTop : undefined}
            />
          )
        }
        ListEmptyComponent={
          // It grows, and without content would push the footer to the screen's foot.
          failure || loading || EmptyComponent ? (
            <View style={[styles.empty, { gap: space }]}>
              {failure ? (
                <LoadFailure {...failure} />
              ) : loading ? (
                <Skeletons count={validCount(numSkeleton)}>{SkeletonComponent}</Skeletons>
              ) : (
                EmptyComponent
              )}
            </View>
          ) : undefined
        }
        ListFooterComponent={
          <>
            {ListFooterComponent}
            {tabBarAwareFooter && <TabBarSpacingView />}
          </>
        }
      />
    </GapContext>
  );
}

const GapContext = createContext(0);
const Separator = () => <View style={{ height: useContext(GapContext) }} />;

/** As many copies of one skeleton as rows are expected. */
export const Skeletons = ({ count, children }: { count: number; children: ReactNode }) =>
  Array.from({ length: count }, (_, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: they are all the same
    <Fragment key={index}>{children}</Fragment>
  ));

// The name must end in `Ref`: React Compiler knows refs by name, and otherwise runs the focus effect again.
type OfList<Item> = { listRef: RefObject<FlashListRef<Item> | null> };

function ScrollToTop<Item>({ listRef }: OfList<Item>) {
  useEffect(() => listRef.current?.scrollToOffset({ offset: 0, animated: false }), [listRef]);
  return null;
}

function ScrollToTopOnFocus<Item>({ listRef }: OfList<Item>) {
  useFocusEffect(() => {
    listRef.current?.scrollToOffset({ offset: 0, animated: false });
  });
  return null;
}

function ScrollToTopOnTabPress<Item>({ listRef }: OfList<Item>) {
  // The list's own `scrollToTop` would jump.
  useScrollToTop(useRef({ scrollToTop: () => listRef.current?.scrollToOffset({ offset: 0, animated: true }) }));
  return null;
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingBottom: 10 },
  empty: { flexGrow: 1, zIndex: 100 },
});
