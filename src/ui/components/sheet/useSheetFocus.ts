import { type FocusEvent, type RefObject, useEffect, useLayoutEffect, useRef } from 'react';
import { Dimensions } from 'react-native';

import { focusTitleIfLost } from '@platform/screenTitle';

import type { SheetFrameProps } from './sheetFrameProps';

/** A dismissible sheet takes focus while open and restores it on close. */
const useFocusWhileOpen = (frame: RefObject<HTMLElement | null>, isActive: boolean) =>
  useEffect(() => {
    if (!isActive) return undefined;
    const before = document.activeElement;
    frame.current?.focus({ preventScroll: true });
    return () => {
      if (before instanceof HTMLElement) before.focus({ preventScroll: true });
    };
  }, [frame, isActive]);

/** A sheet's controls can change or shift with its position. If the focused one has gone, the sheet takes the focus. */
const useFocusAfterMove = (frame: RefObject<HTMLElement | null>, position: number) => {
  const previous = useRef(position);
  useEffect(() => {
    if (previous.current === position) return;
    previous.current = position;
    const { activeElement, body } = document;
    if (activeElement === body) frame.current?.focus({ preventScroll: true });
    else if (frame.current?.contains(activeElement)) activeElement?.scrollIntoView({ block: 'nearest' });
  }, [frame, position]);
};

const updateInertLayers = () => {
  // Like the sheets' heights, without the on-screen keyboard.
  const windowHeight = Dimensions.get('window').height;
  const layers = [...document.querySelectorAll<HTMLElement>('#root, .layer')].map((element) => {
    const sheet = element.querySelector<HTMLElement>(':scope > .sheet');
    return { element, sheetHeight: Number(sheet?.dataset.height ?? 0), zIndex: Number(element.style.zIndex) };
  });
  for (const { element, sheetHeight, zIndex } of layers) {
    // A sheet covers lower sheets up to its own height, and everything else only if it fills the window.
    const height = sheetHeight || windowHeight;
    element.inert = layers.some((other) => other.zIndex > zIndex && other.sheetHeight >= height);
  }
};

/** Nothing that a sheet covers completely can take the focus. Modal dialogs aren't affected, wherever they are. */
const useInertBackground = (visibleHeight: number) => {
  useLayoutEffect(updateInertLayers, [visibleHeight]);
  // Unlike a layout effect's cleanup, this one runs after the sheet has been removed.
  useEffect(() => updateInertLayers, []);
};

/** Whether the Tab key has moved the focus to something below the `visibleHeight` of the sheet. */
const isFocusHidden = (frame: HTMLElement, target: Element, visibleHeight: number): boolean => {
  if (target.closest('.sheet, dialog') !== frame || !target.matches(':focus-visible')) return false;
  const { top, bottom, height } = target.getBoundingClientRect();
  // A scroll view is taller than the visible part. What matters is the focus inside it.
  const end = height > visibleHeight ? top : bottom;
  return end - frame.getBoundingClientRect().top > visibleHeight;
};

type SheetFocusOptions = Omit<SheetFrameProps, 'children'> & { visibleHeight: number };

/** Returns the sheet's focus handler, which raises the sheet if the focus is in its hidden part. */
export function useSheetFocus(frame: RefObject<HTMLElement | null>, options: SheetFocusOptions) {
  const { isOpen, visibleHeight, position, canClose, overlay, onPositionChange } = options;
  useInertBackground(visibleHeight);
  // With an overlay, the enclosing modal handles the focus.
  useFocusWhileOpen(frame, isOpen && canClose && !overlay);
  useFocusAfterMove(frame, position);
  // A sheet that is removed while open, like a chat that ends, gives way to a screen that takes the focus itself.
  useEffect(() => (isOpen ? undefined : focusTitleIfLost), [isOpen]);
  return ({ currentTarget, target }: FocusEvent<HTMLElement>) => {
    if (isFocusHidden(currentTarget, target, visibleHeight)) onPositionChange(0);
  };
}
