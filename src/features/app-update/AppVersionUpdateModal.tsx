import { applicationName } from 'expo-application';
import { useEffect, useState } from 'react';
import { Linking } from 'react-native';
import { settings } from '@/platform/device/settings';
import { useDynamicConfig } from '@/services/flags/useDynamicConfig';
import { VEXOSafeArea } from '@/ui/foundation/layout/SafeArea';
import { Column } from '@/ui/foundation/layout/stacks';
import { usePlatform } from '@/ui/foundation/layout/usePlatform';
import { Modal } from '@/ui/foundation/overlays/Modal';
import { LegacyButton } from '@/ui/foundation/press/LegacyButton';
import { Paragraph } from '@/ui/foundation/text/Paragraph';

/** Asks people to update, when the operators of the service say so. A forced update cannot be put off. */
export function AppVersionUpdateModal() {
  const { isIOS, isWeb } = usePlatform();
  const { show, header, message, isForced } = useUpdateNotice();
  const [isOpen, setIsOpen] = useState(false);
  const [lastNotice, setLastNotice] = useState('');

  // The same notice arrives as a new object now and then, and must not open a sheet that was closed.
  const notice = JSON.stringify([show, header, message, isForced]);
  if (notice !== lastNotice) {
    setLastNotice(notice);
    if (show === true) setIsOpen(true);
  }

  // A sheet that a screen opens can take the place of this one. A forced update comes back.
  useEffect(() => {
    if (show === true && isForced && !isOpen) setIsOpen(true);
  }, [show, isForced, isOpen]);

  function update() {
    if (!isForced) setIsOpen(false);
    Linking.openURL(isIOS ? settings.appStoreUrl : settings.playStoreUrl);
  }

  // A browser always has the newest version.
  if (isWeb || (!show && !isOpen)) return null;
  return (
    <Modal
      isOpen={isOpen}
      onClose={() => setIsOpen(false)}
      header={header}
      stackBehavior="push"
      enablePanDownToClose={!isForced}
      closeButtonHidden={isForced}
      onDoneDisabled={isForced}
      onCancelDisabled={isForced}
    >
      <VEXOSafeArea edges={['bottom']}>
        <Column gap={6} className="pb-6">
          <Paragraph variants={['large', 'center']}>{message}</Paragraph>
          <LegacyButton variant="gold" onPress={update}>
            Update
          </LegacyButton>
        </Column>
      </VEXOSafeArea>
    </Modal>
  );
}

function useUpdateNotice() {
  const config = useDynamicConfig({ dynamicConfigKey: 'app_update_config' });
  const appName = applicationName ?? 'Vexo';
  const read = <Value,>(key: string, otherwise: Value) => config?.get(key, otherwise) ?? otherwise;
  return {
    show: read('show', false),
    header: read('headerText', 'New version available'),
    message: read(
      'messageText',
      `A new version of the ${appName} app is now available. Please update to use the latest features.`,
    ),
    isForced: read('forceUpdate', false),
  };
}
