import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { type ReactNode, useContext, useId, useLayoutEffect, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';

import { layers } from './layers';

interface LayerProps {
  /** Layers with a higher value render on top. */
  zIndex?: number;
  children: ReactNode;
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, pointerEvents: 'box-none' },
});

/**
 * Non-modal content rendered above the screen; presses outside it pass through. Use `Overlay` for content
 * that must block interaction.
 */
export const Layer = ({ zIndex = 1, children }: LayerProps) => {
  const id = useId();
  // Forward the navigation contexts, since the content renders in `LayerHost`.
  const navigation = useContext(NavigationContext);
  const route = useContext(NavigationRouteContext);
  const content = (
    <NavigationContext value={navigation}>
      <NavigationRouteContext value={route}>{children}</NavigationRouteContext>
    </NavigationContext>
  );

  useLayoutEffect(() => layers.put({ id, zIndex, content }));
  useLayoutEffect(() => () => layers.remove(id), [id]);
  // Render in place when there is no host, as in component tests.
  return layers.hasHost() ? null : <View style={styles.layer}>{children}</View>;
};

/** Renders the layers. Mount it once, above all screens. */
export const LayerHost = () =>
  useSyncExternalStore(layers.subscribe, layers.read).map(({ id, content }) => (
    <View key={id} style={styles.layer}>
      {content}
    </View>
  ));
