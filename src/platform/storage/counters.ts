import AsyncStorage from '@react-native-async-storage/async-storage';

const keyOf = (name: string) => `counter-${name}`;

/** Counts something on this device, across restarts, from 0 on. */
export const readCounter = async (name: string) => Number(await AsyncStorage.getItem(keyOf(name))) || 0;

export const addToCounter = async (name: string) =>
  AsyncStorage.setItem(keyOf(name), String((await readCounter(name)) + 1));
