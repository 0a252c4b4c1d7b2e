/*
 * Puts the two modal sheets, Modal and LegacyBottomSheet, through their options and a few awkward
 * cases. Each sample owns an isOpen flag: its button sets the flag, and the sheet's onClose clears
 * it, so a sheet closes for good only when its callback reaches that state. Most of the samples
 * differ just in the props they pass on to Modal, while growing content, a very quick close and a
 * sheet inside the screen have components of their own.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Modal, type ModalOptions } from '@/ui/foundation/overlays/Modal';
import { LegacyButton } from '@/ui/foundation/press/LegacyButton';
import { LegacyBottomSheet } from '@/ui/foundation/sheets/LegacyBottomSheet';
import { Paragraph } from '@/ui/foundation/text/Paragraph';
import { Colors } from '@/ui/foundation/tokens/colors';
import { useReport } from '../../report';
import { Specimen } from '../../Specimen';

/**
 * Everything but name and children goes to Modal untouched. The spread comes last there, so a
 * sample that passed its own isOpen or onClose would replace the ones wired to this state. Without
 * children the modal gets a Block of 200.
 */
function Sample({ name, children, ...modal }: Partial<ModalOptions> & { name: string }) {
  const report = useReport();
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <LegacyButton variant="dark" onPress={() => setOpen(true)}>
        {name}
      </LegacyButton>
      <Modal
        isOpen={isOpen}
        onClose={() => {
          // The name goes into the report because all samples share one panel. A close of the
          // first sample prints "With a header: onClose".
          report(`${name}: onClose`);
          setOpen(false);
        }}
        {...modal}
      >
        {children ?? <Block />}
      </Modal>
    </>
  );
}

const Block = ({ height = 200 }) => (
  <View style={{ height, marginBottom: 32, borderRadius: 12, backgroundColor: Colors.backgroundLight }} />
);

/**
 * Content that changes its height while the sheet is open: each press adds three lines, so 1
 * becomes 4, then 7. The keys come from the line numbers, so the lines already there stay mounted
 * and only the new ones are added.
 */
function Growing() {
  const [lines, setLines] = useState(1);
  return (
    <View style={{ gap: 12, paddingBottom: 32 }}>
      {Array.from({ length: lines }, (_, index) => `Line ${index + 1}`).map((line) => (
        <Paragraph key={line}>{line}</Paragraph>
      ))}
      <LegacyButton onPress={() => setLines(lines + 3)}>More</LegacyButton>
    </View>
  );
}

/** Opened and closed before the sheet has been laid out. */
function Flash() {
  const [isOpen, setOpen] = useState(false);
  const flash = () => {
    // Both changes must not happen in the same handler: React would batch them into one render
    // with isOpen false, and Modal would never see it open. The timer lets a render with true come
    // first, then takes it back 20 ms later.
    setOpen(true);
    setTimeout(() => setOpen(false), 20);
  };
  return (
    <>
      <LegacyButton variant="dark" onPress={flash}>
        Flash
      </LegacyButton>
      <Modal isOpen={isOpen} onClose={() => setOpen(false)}>
        <Block />
      </Modal>
    </>
  );
}

/**
 * The fixed height and the hidden overflow give the sheet a box of its own within the page. What
 * reaches beyond the 320 is clipped.
 */
function InPlace() {
  const report = useReport();
  const [isOpen, setOpen] = useState(false);
  return (
    <View style={{ height: 320, overflow: 'hidden' }}>
      <LegacyButton variant="dark" onPress={() => setOpen(true)}>
        LegacyBottomSheet
      </LegacyButton>
      <LegacyBottomSheet
        isOpen={isOpen}
        onClose={() => {
          report('LegacyBottomSheet: onClose');
          setOpen(false);
        }}
        snapPoints={['80%']}
        enablePanDownToClose
        dismissOnTapOutside
        backgroundStyle={{ backgroundColor: Colors.backgroundDark }}
      >
        <Paragraph style={{ padding: 16 }}>It stands in the screen, not above it.</Paragraph>
      </LegacyBottomSheet>
    </View>
  );
}

/**
 * A sample inside another one is part of the outer modal's content, so the button "Second" shows
 * up within "First". Each keeps its own isOpen, so closing the second leaves the flag of the first
 * as it was.
 */
export const Modals = () => (
  <>
    <Specimen name="Modal">
      <Sample name="With a header" header="Ticket scanners" />
      <Sample name="Done disabled" header="A title that is much too long for this row" onDoneDisabled />
      <Sample name="Drag or tap outside" hideHeader enablePanDownToClose dismissOnTapOutside />
      <Sample name="Grows" header="Grows" onCancelText="">
        <Growing />
      </Sample>
      <Sample name="Scrolls" header="Scrolls" snapPoints={['60%']} scrollEnabled>
        <Block height={900} />
      </Sample>
      <Sample name="Light" header="Light" blurTint="light" />
      <Sample name="Modal from a modal" header="First">
        <Sample name="Second" header="Second" stackBehavior="push" />
        <Block height={100} />
      </Sample>
      <Flash />
    </Specimen>
    <Specimen name="In the screen">
      <InPlace />
    </Specimen>
  </>
);
