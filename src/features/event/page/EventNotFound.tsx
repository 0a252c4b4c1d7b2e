import { ArrowRight } from 'lucide-react-native';
import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import { PageNotFound } from '@/ui/foundation/layout/PageNotFound';
import { Colors } from '@/ui/foundation/tokens/colors';

export function EventNotFound() {
  const { replace } = useSafeRouter();
  return (
    <PageNotFound
      headerText="Uhh... we couldn't find that event"
      paragraphText="It might have been deleted or the link was incorrect."
      buttonText="Find other events"
      buttonIcon={<ArrowRight size={16} color={Colors.black} />}
      onButtonPress={() => replace('/explore')}
    />
  );
}
