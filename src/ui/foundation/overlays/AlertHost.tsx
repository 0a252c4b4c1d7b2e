import { Portal } from '@rn-primitives/portal';
import { useSyncExternalStore } from 'react';
import { type AlertButton, Modal, StyleSheet, Text, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { type AlertRequest, alertAnswers, alertQueue } from '@/platform/dialogs/alertQueue';
import { DoubleTapGuard } from '../press/DoubleTapGuard';
import { Pressable } from '../press/Pressable';
import { SYSTEM_ALERT as colors, SYSTEM_ALERT_TEXT } from '../tokens/overlays';

/** Draws the alerts that the system can't. On phones the system draws them, and the queue stays empty. */
export function AlertHost() {
  const request = useSyncExternalStore(alertQueue.subscribe, alertQueue.current);
  const answers = useSyncExternalStore(alertAnswers.subscribe, alertAnswers.get);
  return (
    <>
      {/* A key for each alert, so that a new one takes the focus again. */}
      {request && <SystemAlert key={`${request.title}\n${request.message}`} {...request} />}
      {answers > 0 && (
        <Portal name="answered-alert">
          <DoubleTapGuard key={answers} />
        </Portal>
      )}
    </>
  );
}

// In a busy browser Reanimated drops `entering` keyframes before they start, and the panel would stay hidden.
const appearing = {
  animationName: { from: { opacity: 0, transform: [{ scale: 1.1 }] } },
  animationDuration: 150,
};

function SystemAlert({ title, message, buttons, options }: AlertRequest) {
  const sideBySide = buttons.length === 2 && buttons.every(({ text = '' }) => text.length <= 14);
  const cancel = buttons.find((button) => button.style === 'cancel');
  const others = buttons.filter((button) => button !== cancel);
  const ordered = cancel ? (sideBySide ? [cancel, ...others] : [...others, cancel]) : others;

  const dismiss = () => {
    if (cancel) alertQueue.answer(cancel);
    else if (options?.cancelable) alertQueue.answer();
    else if (buttons.length === 1) alertQueue.answer(buttons[0]);
  };

  const textColor = ({ style }: AlertButton) => (style === 'destructive' ? colors.destructive : colors.action);

  return (
    <Modal transparent aria-label={title} onRequestClose={dismiss}>
      <View style={[styles.backdrop, { backgroundColor: colors.backdrop }]}>
        <Animated.View style={[styles.panel, appearing, { backgroundColor: colors.panel }]}>
          <View style={styles.texts}>
            <Text role="heading" aria-level={2} style={[styles.text, SYSTEM_ALERT_TEXT.title, { color: colors.text }]}>
              {title}
            </Text>
            {message ? (
              <Text style={[styles.text, SYSTEM_ALERT_TEXT.message, { color: colors.text }]}>{message}</Text>
            ) : null}
          </View>
          <View style={sideBySide && styles.row}>
            {ordered.map((button, index) => (
              <Pressable
                key={button.text}
                role="button"
                onPress={() => alertQueue.answer(button)}
                style={({ pressed }) => [
                  styles.button,
                  sideBySide && styles.half,
                  sideBySide && index > 0 && styles.second,
                  { borderColor: colors.line },
                  pressed && { backgroundColor: colors.pressed },
                ]}
              >
                <Text
                  style={[
                    styles.text,
                    SYSTEM_ALERT_TEXT.button,
                    { color: textColor(button) },
                    (button === cancel || button.isPreferred) && styles.strong,
                  ]}
                >
                  {button.text ?? 'OK'}
                </Text>
              </Pressable>
            ))}
          </View>
        </Animated.View>
        <DoubleTapGuard />
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 20 },
  panel: { width: 270, maxHeight: '100%', borderRadius: 14, overflow: 'hidden' },
  texts: { padding: 16, paddingTop: 19, gap: 2 },
  text: { textAlign: 'center' },
  row: { flexDirection: 'row' },
  button: {
    minHeight: 44,
    paddingHorizontal: 8,
    paddingVertical: 11,
    justifyContent: 'center',
    borderTopWidth: StyleSheet.hairlineWidth,
  },
  half: { flex: 1 },
  second: { borderLeftWidth: StyleSheet.hairlineWidth },
  strong: { fontWeight: '600' },
});
