/*
 * Finds the page whose name matches the route parameter and draws it in a scroll view, or leaves
 * that empty.
 */
import { ScrollView } from 'react-native';
import { useOwnParams } from '@/services/navigation/useOwnParams';
import { pages } from '../pages';

export default function GalleryPage() {
  const page = String(useOwnParams().page);
  const Page = pages.find(({ name }) => name === page)?.Page;
  return <ScrollView contentContainerClassName="pb-10">{Page ? <Page /> : null}</ScrollView>;
}
