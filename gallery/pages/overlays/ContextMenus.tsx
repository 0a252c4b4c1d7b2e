/*
 * Shows VexoContextMenu around two kinds of trigger: a poster that is itself pressable, and a
 * round icon whose menu runs with dropdownMenuMode. Each menu passes the native event of its
 * onPress to report, which appends it to the panel of this page. The poster's own press reports
 * 'opened' instead, so the panel tells a plain press apart from a choice in the menu.
 */
import { Ellipsis } from 'lucide-react-native';
import { View } from 'react-native';
import { VexoContextMenu } from '@/ui/controls/context-menu/VexoContextMenu';
import { Icon } from '@/ui/foundation/icons/Icon';
import { VexoImage } from '@/ui/foundation/media/VexoImage';
import { PressableScaled } from '@/ui/foundation/press/PressableScaled';
import { pictures } from '../../pictures';
import { useReport } from '../../report';
import { Specimen } from '../../Specimen';

/**
 * A View stretches its children across by default, so each menu sits in an items-start wrapper.
 * Without it the trigger would span the row, and a press beside the picture could land on the
 * menu.
 */
export function ContextMenus() {
  const report = useReport();
  return (
    <>
      <Specimen name="at a long press, on something that a press opens">
        <View className="items-start">
          <VexoContextMenu
            title="Neon Harbour"
            actions={[
              { title: 'View Event', systemIcon: 'party.popper' },
              { title: 'View Organizer', systemIcon: 'person.2.fill' },
            ]}
            onPress={({ nativeEvent }) => report('onPress', nativeEvent)}
          >
            <PressableScaled aria-label="Neon Harbour" onPress={() => report('opened')}>
              <VexoImage source={{ uri: pictures.poster }} style={{ width: 160, height: 200, borderRadius: 12 }} />
            </PressableScaled>
          </VexoContextMenu>
        </View>
      </Specimen>
      <Specimen name="at a press">
        <View className="items-start">
          <VexoContextMenu
            dropdownMenuMode
            actions={[
              { title: 'Edit', systemIcon: 'square.and.pencil' },
              { title: 'Delete', systemIcon: 'trash' },
              { title: 'Duplicate', systemIcon: 'doc.on.doc' },
            ]}
            onPress={({ nativeEvent }) => report('onPress', nativeEvent)}
          >
            <View className="size-11 items-center justify-center rounded-full bg-secondary">
              <Icon as={Ellipsis} size={20} aria-label="More" />
            </View>
          </VexoContextMenu>
        </View>
      </Specimen>
    </>
  );
}
