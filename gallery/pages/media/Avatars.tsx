/*
 * Shows AccountAvi in its states, with the default picture and at several sizes. Nothing here
 * holds state; each avatar is set entirely by its props.
 */
import { Heart } from 'lucide-react-native';
import { View } from 'react-native';
import { DEFAULT_ACCOUNT_AVI } from '@/domain/media/defaultPictures';
import { Row } from '@/ui/foundation/layout/stacks';
import { AccountAvi } from '@/ui/foundation/media/AccountAvi';
import { Colors } from '@/ui/foundation/tokens/colors';
import { pictures } from '../../pictures';
import { Specimen } from '../../Specimen';

/**
 * The box is 14 + 2 × 4 = 22 wide, so a radius of 12 is more than half of it and gives a full
 * circle.
 */
const like = (
  <View style={{ padding: 4, borderRadius: 12, backgroundColor: Colors.backgroundLight }}>
    <Heart size={14} color={Colors.white} />
  </View>
);

/**
 * The loading avatar has an address as well, so it shows that state even though the picture is
 * known. The initials and the sizes double as keys in their rows and must stay distinct. The sizes
 * run from 14 to 100 with the same two letters, which shows how the initials scale.
 */
export const Avatars = () => (
  <>
    <Specimen name="loading · no address · picture · verified · verified with a control">
      <Row wrap gap={4}>
        <AccountAvi dimensions={80} isLoading aviUri={pictures.face} />
        <AccountAvi dimensions={80} />
        <AccountAvi dimensions={80} aviUri={pictures.face} />
        <AccountAvi dimensions={80} aviUri={pictures.face} isVexoVerified />
        <AccountAvi dimensions={80} aviUri={pictures.face} isVexoVerified actionButton={like} />
      </Row>
    </Specimen>
    <Specimen name="the default picture: with initials, without">
      <Row wrap gap={4}>
        {['ab', 'mw', 'Zö', 'jj'].map((initials) => (
          <AccountAvi key={initials} dimensions={64} aviUri={DEFAULT_ACCOUNT_AVI} accountInitials={initials} />
        ))}
        <AccountAvi dimensions={64} aviUri={DEFAULT_ACCOUNT_AVI} accountInitials="" />
      </Row>
    </Specimen>
    <Specimen name="sizes">
      <Row>
        {[14, 24, 40, 100].map((size) => (
          <AccountAvi key={size} dimensions={size} aviUri={DEFAULT_ACCOUNT_AVI} accountInitials="mw" />
        ))}
      </Row>
    </Specimen>
  </>
);
