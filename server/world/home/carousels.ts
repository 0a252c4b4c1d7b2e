import { assetUrl, MAX_MILES } from '@/domain';
import type { Account } from '../accounts/records';
import { type EventSummary, eventSummaries } from '../discover/eventSummary';
import { recommendedFeed } from '../discover/explore';
import { isInCategory } from '../discover/interests';
import { eventById } from '../events/events';
import type { World } from '../world';
import { categoryOf } from './categories';
import { nearbyEvents } from './nearby';
import { type TasteQuestion, tasteFeed } from './tasteFeed';

const DARK_BLUR = 'L00000fQfQfQfQfQfQfQfQfQfQfQ';

/** One of the carousels that are no category. Its id is also the route of its page. */
const ownCarousel = (id: string, displayName: string, description: string, events: EventSummary[]) => ({
  id,
  displayName,
  description,
  route: id,
  headerImage: assetUrl(`/pictures/scenes/${id}/tall.jpg`),
  headerImageBlurHash: DARK_BLUR,
  events,
});

/** The rows of the home tab, each with at most `limit` cards. */
export function homeCarousels(world: World, question: TasteQuestion, viewer?: Account) {
  const nearby = nearbyEvents(world, question);
  const cardsOf = (events: typeof nearby) => eventSummaries(world, events.slice(0, question.limit), viewer);
  const withCategories = (cards: EventSummary[]) =>
    cards.map((card) => ({ ...card, category: categoryOf(world, eventById(world, card.id))?.title }));

  const recommended = () =>
    recommendedFeed(world, { ...question, sort: 'Newest', where: '', maxRadius: MAX_MILES, neighborhoods: [] }, viewer);
  const first = viewer
    ? ownCarousel('for-you', 'For you', 'inspired by your recent picks', withCategories(recommended().events))
    : ownCarousel('trending', 'Trending', 'what people are loving', withCategories(cardsOf(nearby)));

  const matches = viewer && world.spotifyLinks.has(viewer._id) && tasteFeed(world, question, viewer).events;
  const taste = matches
    ? [ownCarousel('spotify-taste', 'Music you love', 'from what you play on Spotify', matches)]
    : [];

  const categories = [...world.categories.values()].flatMap((category) => {
    if (!category.carouselDescription) return [];
    return {
      id: category.slug,
      displayName: category.title,
      description: category.carouselDescription,
      route: category.slug,
      headerImage: category.tallImageUrl,
      headerImageBlurHash: category.blurhash,
      events: cardsOf(nearby.filter((event) => isInCategory(event, category))),
    };
  });
  // What has nothing to show here goes last.
  const filledFirst = categories.sort((a, b) => Number(!a.events.length) - Number(!b.events.length));

  return [first, ...taste, ...filledFirst];
}
