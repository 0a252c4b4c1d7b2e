/*
 * Stacks the loading placeholders of the event and order cards on the dark backdrop, with no data
 * or state.
 */
import { View } from 'react-native';
import { ExploreEventCardBody } from '@/features/explore/card/body/ExploreEventCardBody';
import { ExploreEventCardFlyer } from '@/features/explore/card/flyer/ExploreEventCardFlyer';
import { EventCardSkeleton } from '@/features/home/card/DiscoverEventCard';
import { StatusItemSkeleton } from '@/features/org-orders/list/StatusItem';
import { Dark } from '../../Dark';
import { Specimen } from '../../Specimen';

/**
 * The explore flyer and body are separate placeholders, so they share one box with a fixed height
 * of 480. The box gives them a bounded space to divide, which the scrolling content of a page
 * would not.
 */
export const CardSkeletons = () => (
  <Dark>
    <Specimen name="Explore: the flyer and the body">
      <View style={{ height: 480 }}>
        <ExploreEventCardFlyer.Skeleton />
        <ExploreEventCardBody.Skeleton />
      </View>
    </Specimen>
    <Specimen name="An order in the organizer's list">
      <StatusItemSkeleton />
    </Specimen>
    <Specimen name="A discover page's card">
      <EventCardSkeleton />
    </Specimen>
  </Dark>
);
