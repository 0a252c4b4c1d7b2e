import { getWebOrigins } from '../origins';

type Badge = { key: string; name: string; icon: string };

const badge = (key: string, name: string, picture = name): Badge => ({
  key,
  name,
  icon: `${getWebOrigins().badges ?? getWebOrigins().production}/attendee-badges/${picture.replaceAll(' ', '+')}.png`,
});

/** What attendees earn by going out. */
export const badges = {
  three_events_attended: badge('three_events_attended', '3 Events Attended'),
  five_events_attended: badge('five_events_attended', '5 Events Attended'),
  ten_events_attended: badge('ten_events_attended', '10 Events Attended'),
  twenty_events_attended: badge('twenty_events_attended', '20 Events Attended'),
  joined_in_2020: badge('joined_in_2020', 'Vexo User Since 2020', 'Joined in 2020'),
  joined_in_2021: badge('joined_in_2021', 'Vexo User Since 2021', 'Joined in 2021'),
  joined_in_2022: badge('joined_in_2022', 'Vexo User Since 2022', 'Joined in 2022'),
  joined_in_2023: badge('joined_in_2023', 'Vexo User Since 2023', 'Joined in 2023'),
};

/** The badge that each number of attended events earns. */
export const eventsAttendedIntervals = new Map<number, Badge>([
  [3, badges.three_events_attended],
  [5, badges.five_events_attended],
  [10, badges.ten_events_attended],
  [20, badges.twenty_events_attended],
]);
