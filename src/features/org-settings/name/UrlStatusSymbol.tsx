import { CircleCheck, CircleX } from 'lucide-react-native';
import { ActivityIndicator, View } from 'react-native';
import { Colors } from '@/ui/foundation/tokens/colors';

const SIZE = 20;

export function UrlStatusSymbol({ isGroupUrlUnique }: { isGroupUrlUnique: boolean | undefined }) {
  if (isGroupUrlUnique === undefined) {
    return <ActivityIndicator aria-label="Checking the URL" size="small" color={Colors.grey} />;
  }
  return (
    <View accessible role="img" aria-label={isGroupUrlUnique ? 'URL available' : 'URL not available'}>
      {isGroupUrlUnique ? <CircleCheck size={SIZE} color={Colors.green} /> : <CircleX size={SIZE} color={Colors.red} />}
    </View>
  );
}
