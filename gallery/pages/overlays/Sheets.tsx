/*
 * Shows BottomSheet in its usual forms: sized by its content, with snap points, nested in another
 * sheet and opened from code. Most go through Sample, which pairs a trigger button with a sheet
 * and reports each onChange. Only the imperative one gets its sheet and its open and dismiss
 * functions from a hook. What stands inside a sheet is built from the BottomSheet parts for views,
 * lists, text and input, so that they work with the sheet around them.
 */
import { View } from 'react-native';
import { Button } from '@/ui/foundation/press/Button';
import {
  BottomSheet,
  BottomSheetCloseTrigger,
  BottomSheetContent,
  type BottomSheetContentProps,
  BottomSheetFlatList,
  BottomSheetFooter,
  BottomSheetHeader,
  BottomSheetOpenTrigger,
  BottomSheetScrollView,
  BottomSheetTextInput,
  BottomSheetView,
} from '@/ui/foundation/sheets/BottomSheet';
import { useImperativeBottomSheet } from '@/ui/foundation/sheets/useImperativeBottomSheet';
import { Text } from '@/ui/foundation/text/Text';
import { useReport } from '../../report';
import { Specimen } from '../../Specimen';

/**
 * Takes every prop of the sheet's content, and adds the label of the button and the one setting
 * that belongs to the sheet as a whole.
 */
interface SampleProps extends BottomSheetContentProps {
  name: string;
  lightMode?: boolean;
}

/**
 * Splits the props between two components: lightMode goes to BottomSheet, and the rest, children
 * included, to BottomSheetContent. The spread follows onChange, so a sample that passed its own
 * onChange would replace the reporting one. An index of 0 in the sample "Plain" prints "Plain:
 * onChange 0".
 */
function Sample({ name, lightMode, ...content }: SampleProps) {
  const report = useReport();
  return (
    <BottomSheet lightMode={lightMode}>
      <BottomSheetOpenTrigger asChild>
        <Button variant="outline">{name}</Button>
      </BottomSheetOpenTrigger>
      <BottomSheetContent onChange={(index) => report(`${name}: onChange`, index)} {...content} />
    </BottomSheet>
  );
}

const Block = ({ text = '200 high' }) => (
  <View className="h-[200px] items-center justify-center rounded-lg bg-secondary">
    <Text>{text}</Text>
  </View>
);

/**
 * "Guest 1" to "Guest 40". The names are all different, which lets the list below use them
 * directly as keys; enough of them to scroll within the sheet.
 */
const people = Array.from({ length: 40 }, (_, index) => `Guest ${index + 1}`);

function Imperative() {
  const report = useReport();
  // The BottomSheet from the hook hides the imported one inside this function, so the tag below is
  // the hook's own and needs no trigger. Snap points go in through bottomSheetContentProps, since
  // the content part is not written out here.
  const { BottomSheet, openBottomSheet, dismissBottomSheet } = useImperativeBottomSheet({
    onClose: () => report('onClose'),
    bottomSheetContentProps: { snapPoints: ['40%'] },
  });
  // The button inside calls openBottomSheet while the sheet is already open, to show what a second
  // call does. Dismiss closes from code, without a BottomSheetCloseTrigger.
  return (
    <>
      <Button variant="outline" onPress={openBottomSheet}>
        Imperative
      </Button>
      <BottomSheet>
        <BottomSheetView hadHeader={false} className="gap-3">
          <Button onPress={openBottomSheet}>Open again</Button>
          <Button variant="secondary" onPress={dismissBottomSheet}>
            Dismiss
          </Button>
        </BottomSheetView>
      </BottomSheet>
    </>
  );
}

/**
 * Views with no BottomSheetHeader above them pass hadHeader={false}; those below a header leave it
 * out, so adding or removing a header means changing both. "Stays open" turns off the drag and the
 * press on the backdrop, which makes the close trigger in its content necessary. The footer hands
 * on the props it receives from the sheet, as the sheet uses them to place it. "Inner" is a whole
 * Sample within the content of "Outer", with a trigger and a sheet of its own.
 */
export const Sheets = () => (
  <>
    <Specimen name="As high as the content">
      <Sample name="Plain">
        <BottomSheetView hadHeader={false}>
          <Block />
        </BottomSheetView>
      </Sample>
      <Sample name="With a header">
        <BottomSheetHeader>
          <Text variant="h5">Filters</Text>
        </BottomSheetHeader>
        <BottomSheetView className="pt-4">
          <Block />
        </BottomSheetView>
      </Sample>
      <Sample name="Light" lightMode handleVariant="small">
        <BottomSheetHeader>
          <Text variant="h5">Filters</Text>
        </BottomSheetHeader>
        <BottomSheetView className="gap-4 pt-4">
          <BottomSheetTextInput placeholder="City" aria-label="City" />
          <BottomSheetCloseTrigger asChild>
            <Button>Apply</Button>
          </BottomSheetCloseTrigger>
        </BottomSheetView>
      </Sample>
      <Sample name="Stays open" enablePanDownToClose={false} backdropProps={{ pressBehavior: 'none' }}>
        <BottomSheetView hadHeader={false}>
          <BottomSheetCloseTrigger asChild>
            <Button>Close</Button>
          </BottomSheetCloseTrigger>
        </BottomSheetView>
      </Sample>
    </Specimen>
    <Specimen name="Snap points">
      <Sample
        name="List and footer"
        snapPoints={['50%', '90%']}
        footerComponent={(props) => (
          <BottomSheetFooter bottomSheetFooterProps={props} className="bg-background">
            <Button>Invite</Button>
          </BottomSheetFooter>
        )}
      >
        <BottomSheetFlatList
          data={people}
          keyExtractor={(person) => person}
          renderItem={({ item }) => <Text className="px-4 py-3">{item}</Text>}
        />
      </Sample>
      <Sample name="Long text">
        <BottomSheetScrollView>
          <Text className="px-4">{people.join(', ').repeat(6)}</Text>
        </BottomSheetScrollView>
      </Sample>
    </Specimen>
    <Specimen name="A sheet from a sheet">
      <Sample name="Outer">
        <BottomSheetView hadHeader={false} className="gap-3">
          <Block text="The outer sheet" />
          <Sample name="Inner">
            <BottomSheetView hadHeader={false}>
              <Text>The inner sheet</Text>
            </BottomSheetView>
          </Sample>
        </BottomSheetView>
      </Sample>
    </Specimen>
    <Specimen name="Opened from code">
      <Imperative />
    </Specimen>
  </>
);
