import { useLocalSearchParams } from 'expo-router';
import { ScrollView } from 'react-native';
import { pages } from '../pages';

export default function GalleryPage() {
  const { page } = useLocalSearchParams<{ page: string }>();
  const Page = pages.find(({ name }) => name === page)?.Page;
  return <ScrollView contentContainerClassName="pb-10">{Page ? <Page /> : null}</ScrollView>;
}
