import { type ComponentType, type ReactNode, useId, useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { create } from 'zustand';

interface ModalsState {
  /** The open modals, topmost last. */
  modals: readonly string[];
  /** Rendered in the top modal. */
  content?: ReactNode;
}

const useModals = create<ModalsState>(() => ({ modals: [] }));

interface AboveModalsProps {
  children: ReactNode;
  /** Wraps the children in the root view, where they render while no modal is open. */
  root: ComponentType<{ children: ReactNode }>;
}

/** A native modal is a window of its own and covers the root view, so this renders its children in the top modal. */
export const AboveModals = ({ children, root: Root }: AboveModalsProps) => {
  useLayoutEffect(() => {
    useModals.setState({ content: children });
    return () => useModals.setState({ content: undefined });
  }, [children]);
  return useModals(({ modals }) => modals.length > 0) ? null : <Root>{children}</Root>;
};

const styles = StyleSheet.create({
  top: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'box-none' },
});

/** Part of every modal. */
export const AboveModalsHost = () => {
  const id = useId();
  useLayoutEffect(() => {
    useModals.setState(({ modals }) => ({ modals: [...modals, id] }));
    return () => useModals.setState(({ modals }) => ({ modals: modals.filter((other) => other !== id) }));
  }, [id]);
  const content = useModals((state) => (state.modals.at(-1) === id ? state.content : undefined));
  return content ? <View style={styles.top}>{content}</View> : null;
};
