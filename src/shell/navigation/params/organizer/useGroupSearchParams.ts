import { usePathname } from 'expo-router';
import { isFilledText, type Reading, useReportedParams } from '../reportedParams';
import type { RawParams } from '../routeParams';

const GROUP_IN_PATH = /\/groups\/([0-9a-f]{24})(?:\/|$)/i;

function read(raw: RawParams, path: string): Reading<{ groupId: string }> {
  const groupId = isFilledText(raw.groupId) ? raw.groupId : GROUP_IN_PATH.exec(path)?.[1];
  return groupId
    ? { params: { groupId }, faults: [] }
    : { params: { groupId: '' }, faults: [['groupId', raw.groupId]] };
}

export const useGroupSearchParams = () => useReportedParams('useGroupSearchParams', read, usePathname());
