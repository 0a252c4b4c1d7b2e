import { Link } from 'expo-router';
import { ScrollView } from 'react-native';
import { pages } from '../pages';

export default function GalleryIndex() {
  return (
    <ScrollView contentContainerStyle={{ padding: 20, gap: 16 }}>
      {Object.keys(pages).map((name) => (
        <Link key={name} href={`/${name}`} style={{ fontSize: 18, color: '#88f' }}>
          {name}
        </Link>
      ))}
    </ScrollView>
  );
}
