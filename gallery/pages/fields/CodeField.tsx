/*
 * Shows the confirmation code field by itself, as a body with its own confirm step, and in a
 * modal. The bare field is driven by state in `CodeField`, while the bodies get no value and just
 * hand over the finished code. `Sheet` adds the part around the modal: opening it, checking the
 * code and closing it again.
 */
import { useState } from 'react';
import { ConfirmationCode, ConfirmationCodeBody } from '@/ui/foundation/forms/ConfirmationCode';
import { ConfirmationCodeModal } from '@/ui/foundation/forms/ConfirmationCodeModal';
import { Row, Stack } from '@/ui/foundation/layout/stacks';
import { Button } from '@/ui/foundation/press/Button';
import { Text } from '@/ui/foundation/text/Text';
import { useReport } from '../../report';
import { Specimen } from '../../Specimen';

/**
 * Mounts the modal just while `isOpen` is true, so closing it discards whatever the modal held in
 * its own state. `isErrored` is kept outside that condition and outlasts the modal.
 */
function Sheet({ autoConfirm }: { autoConfirm: boolean }) {
  const report = useReport();
  const [isOpen, setOpen] = useState(false);
  const [isErrored, setErrored] = useState(false);
  const confirm = (code: string) => {
    report('confirmed', code);
    // The flag is set anew on each confirm: '123456' gives false, '123450' gives true. A right
    // code does not close the modal here; that is left to `onClose`.
    setErrored(code !== '123456');
  };
  return (
    <>
      <Button variant="outline" onPress={() => setOpen(true)}>
        <Text>{autoConfirm ? 'Ask and confirm by itself' : 'Ask in a sheet'}</Text>
      </Button>
      {isOpen && (
        <ConfirmationCodeModal
          confirmHeaderText="your e-mail"
          confirmText="Enter the code that we sent to somebody@example.com."
          onConfirm={confirm}
          onClose={() => {
            report('onClose');
            setOpen(false);
          }}
          isErrored={isErrored}
          autoConfirm={autoConfirm}
        />
      )}
    </>
  );
}

/**
 * The four-cell field is fixed at "12" and drops changes, so it stays at two filled cells of four.
 */
export function CodeField() {
  const report = useReport();
  // Typing and the Empty button both write here, and the field shows what this holds, so setting
  // '' is enough to clear it.
  const [code, setCode] = useState('');
  // Switched by its button alone: no code is checked for this field, and a filled one is just
  // reported.
  const [isErrored, setErrored] = useState(false);
  return (
    <>
      <Specimen name="ConfirmationCode">
        <ConfirmationCode
          value={code}
          onChangeCode={setCode}
          onFilledOut={(filled) => report('filled', filled)}
          isErrored={isErrored}
        />
        <Row>
          <Button variant="outline" onPress={() => setErrored(!isErrored)}>
            <Text>{isErrored ? 'Error off' : 'Error on'}</Text>
          </Button>
          <Button variant="outline" onPress={() => setCode('')}>
            <Text>Empty</Text>
          </Button>
        </Row>
      </Specimen>
      <Specimen name="four cells">
        <ConfirmationCode value="12" onChangeCode={() => {}} cellCount={4} />
      </Specimen>
      <Specimen name="ConfirmationCodeBody">
        <Stack align="stretch">
          <ConfirmationCodeBody onConfirm={(filled) => report('confirmed', filled)} />
        </Stack>
      </Specimen>
      <Specimen name="ConfirmationCodeBody, autoConfirm, letters too">
        <ConfirmationCodeBody
          autoConfirm
          keyboardType="default"
          onConfirm={(filled) => report('confirmed by itself', filled)}
        />
      </Specimen>
      <Specimen name="ConfirmationCodeModal">
        <Sheet autoConfirm={false} />
        <Sheet autoConfirm />
      </Specimen>
      <Specimen name="ConfirmationCodeBody, loading">
        <Stack align="stretch">
          <ConfirmationCodeBody loading onConfirm={() => {}} />
        </Stack>
      </Specimen>
    </>
  );
}
