import { StyleSheet, View } from 'react-native';

/** The notches that make a ticket of a card, in the colour of what lies behind it. The card clips them. */
export const OrderCardCutouts = ({ color, top }: { color: string; top: `${number}%` }) => (
  <>
    <View style={[styles.circle, { left: -10, top, backgroundColor: color }]} />
    <View style={[styles.circle, { right: -10, top, backgroundColor: color }]} />
  </>
);

const styles = StyleSheet.create({
  circle: { position: 'absolute', width: 16, height: 16, borderRadius: 8, pointerEvents: 'none' },
});
