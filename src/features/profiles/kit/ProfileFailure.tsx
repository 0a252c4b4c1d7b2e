import { useSafeRouter } from '@/services/navigation/useSafeRouter';
import { NativeHeader } from '@/shell/page/NativeHeader';
import { PageNotFound } from '@/ui/foundation/layout/PageNotFound';
import { LoadFailure, type LoadFailureProps } from '@/ui/foundation/loading/LoadFailure';

export function ProfileNotFound({ kind }: { kind: keyof typeof NOT_FOUND }) {
  const { back } = useSafeRouter();
  return (
    <>
      <NativeHeader headerTransparent hideBackButton />
      <PageNotFound {...NOT_FOUND[kind]} buttonText="Go Back" onButtonPress={back} />
    </>
  );
}

const NOT_FOUND = {
  account: {
    headerText: 'Uh oh, this account does not exist',
    paragraphText: 'This account may have been deleted or you may have entered the wrong URL.',
  },
  group: {
    headerText: 'Uh oh, this group does not exist',
    paragraphText: 'This group may have been deleted or you may have entered the wrong URL.',
  },
};

export const ProfileFailure = ({ hideBackButton, ...failure }: LoadFailureProps & { hideBackButton?: boolean }) => (
  <>
    <NativeHeader headerTransparent hideBackButton={hideBackButton} />
    <LoadFailure retryText="Retry" {...failure} />
  </>
);
