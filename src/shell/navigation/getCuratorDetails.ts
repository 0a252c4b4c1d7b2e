import { getAccountProfileUrl, getGroupProfileUrl } from './profileUrls';

type Curator =
  | {
      type: 'account';
      accountName: string;
      accountAvi: string;
      accountVerified: boolean;
      accountUsername: string;
    }
  | { type: 'group'; groupName: string; groupAvi: string; groupVerified: boolean; groupUrl: string };

/** Who made a playlist, with the path of the profile. */
export const getCuratorDetails = (curator: Curator) =>
  curator.type === 'account'
    ? {
        name: curator.accountName,
        avi: curator.accountAvi,
        verified: curator.accountVerified,
        link: getAccountProfileUrl({ url: curator.accountUsername }),
      }
    : {
        name: curator.groupName,
        avi: curator.groupAvi,
        verified: curator.groupVerified,
        link: getGroupProfileUrl({ url: curator.groupUrl }),
      };
