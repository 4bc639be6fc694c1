import { type KeyboardEvent, type SyntheticEvent, useEffect, useLayoutEffect, useRef } from 'react';

import { focusTitleIfLost } from '@platform/screenTitle';

import { OverlayContent } from './OverlayContent';
import { defaultBackdrop, type OverlayProps } from './overlayProps';
import { trapFocus } from './trapFocus';
import { useDelayedUnmount } from './useDelayedUnmount';
import { useOverlayBack } from './useOverlayBack';

const fadeTime = 200;

const css = `
.overlay { width: 100vw; height: 100dvh; max-width: none; max-height: none; margin: 0; padding: 0; border: 0;
  outline: 0; overflow: clip; flex-direction: column; opacity: 0; pointer-events: none;
  transition: opacity ${fadeTime}ms, display ${fadeTime}ms allow-discrete, overlay ${fadeTime}ms allow-discrete; }
.overlay[open] { display: flex; opacity: 1; pointer-events: auto; }
@starting-style { .overlay[open] { opacity: 0; } }
.overlay::backdrop { background: none; }
@media (prefers-reduced-motion: reduce) { .overlay { transition: none; } }
`;

/** A modal <dialog> takes focus, makes the rest of the page inert and restores focus on close. */
function OverlayDialog({
  isVisible,
  onClose,
  backdropColor = defaultBackdrop,
  'aria-label': label,
  'aria-describedby': description,
  role = 'dialog',
  testID,
  ...content
}: OverlayProps) {
  const dialog = useRef<HTMLDialogElement>(null);

  useLayoutEffect(() => {
    const element = dialog.current;
    if (!isVisible || !element) return undefined;
    element.showModal();
    // In a short window, the browser focuses the scroll view around the field.
    if (role === 'alertdialog') element.querySelector('input')?.focus();
    return () => element.close();
  }, [isVisible, role]);
  useOverlayBack(isVisible, onClose);
  useEffect(() => focusTitleIfLost, []);

  const onKeyDown = (event: KeyboardEvent<HTMLDialogElement>) => {
    event.stopPropagation();
    if (event.key !== 'Escape') return;
    event.preventDefault();
    onClose?.();
  };

  // On Android, browsers close a dialog when the member goes back a second time.
  const reopen = () => {
    if (isVisible && !dialog.current?.open) dialog.current?.showModal();
  };

  const onCancel = (event: SyntheticEvent<HTMLDialogElement>) => {
    // React also passes on the events of nested dialogs and file inputs.
    if (event.target !== event.currentTarget) return;
    event.preventDefault();
    onClose?.();
  };

  return (
    <dialog
      ref={dialog}
      className="overlay"
      role={role}
      aria-label={label}
      aria-describedby={description}
      aria-modal
      data-testid={testID}
      style={{ backgroundColor: backdropColor }}
      // Use the capture phase, since text inputs stop key events from bubbling.
      onKeyDownCapture={trapFocus}
      onKeyDown={onKeyDown}
      onCancel={onCancel}
      onClose={reopen}
    >
      <style href="overlay" precedence="default">
        {css}
      </style>
      <OverlayContent {...content} onClose={onClose} />
    </dialog>
  );
}

/** See Overlay.tsx. */
export const Overlay = (props: OverlayProps) =>
  useDelayedUnmount(props.isVisible, fadeTime) ? <OverlayDialog {...props} /> : null;
