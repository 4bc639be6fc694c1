import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { type ReactNode, useContext, useId, useLayoutEffect, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';

import { layers } from './layers';

interface LayerProps {
  /** The higher layer lies on top. */
  zIndex?: number;
  children: ReactNode;
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, pointerEvents: 'box-none' },
});

/**
 * Content above the whole screen that leaves the screen in use: presses beside it go to what lies behind. What
 * has to be answered first stands in an `Overlay` instead.
 */
export const Layer = ({ zIndex = 1, children }: LayerProps) => {
  const id = useId();
  // The content finds its own screen around it, although it is drawn elsewhere.
  const navigation = useContext(NavigationContext);
  const route = useContext(NavigationRouteContext);
  const content = (
    <NavigationContext value={navigation}>
      <NavigationRouteContext value={route}>{children}</NavigationRouteContext>
    </NavigationContext>
  );

  useLayoutEffect(() => layers.put({ id, zIndex, content }));
  useLayoutEffect(() => () => layers.remove(id), [id]);
  // A component that is tested alone has no host.
  return layers.hasHost() ? null : <View style={styles.layer}>{children}</View>;
};

/** Draws the layers. It stands once, above all screens. */
export const LayerHost = () =>
  useSyncExternalStore(layers.subscribe, layers.read).map(({ id, content }) => (
    <View key={id} style={styles.layer}>
      {content}
    </View>
  ));
