import { Stack } from 'expo-router';
import type { ReactElement } from 'react';
import { View } from 'react-native';
import { InertWhenCovered } from '@/ui/foundation/overlays/readerLayers';
import { SentryBoundary } from '../page/SentryBoundary';
import { type StackOptions, stackOptions } from './stackOptions';

// A boundary of its own for every screen: one that fails leaves the others, and the way back, alive.
const screenLayout = ({ children }: { children: ReactElement }) => (
  <>
    <InertWhenCovered />
    <SentryBoundary>{children}</SentryBoundary>
  </>
);

const blankLayout = () => <View />;

interface Props {
  routes: string[];
  routeOptions?: Record<string, StackOptions>;
  defaultOptions?: StackOptions;
  /** The routes that can't be reached for now. The others keep their state when this changes. */
  closedRoutes?: string[];
  /** Keeps the addresses of its screens, but draws none of them. */
  isBlank?: boolean;
}

/** A stack of the named child routes, in order. Child routes it does not name follow with the default options. */
export function StackNavigator({
  routes,
  routeOptions = {},
  defaultOptions = stackOptions.default,
  closedRoutes,
  isBlank = false,
}: Props) {
  return (
    <Stack
      screenOptions={isBlank ? stackOptions.noHeader : defaultOptions}
      screenLayout={isBlank ? blankLayout : screenLayout}
    >
      {routes.map((name) => (
        <Stack.Protected key={name} guard={!closedRoutes?.includes(name)}>
          <Stack.Screen name={name} options={routeOptions[name]} />
        </Stack.Protected>
      ))}
    </Stack>
  );
}
