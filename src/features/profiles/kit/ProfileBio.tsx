import { ExpandableText } from '@/ui/foundation/text/ExpandableText';
import { Paragraph } from '@/ui/foundation/text/Paragraph';

export const ProfileBio = ({ profile: { bio } }: { profile: { bio?: string } }) =>
  !!bio && (
    <ExpandableText key={bio} collapsedHeight={30}>
      <Paragraph variants="grey">{bio}</Paragraph>
    </ExpandableText>
  );
