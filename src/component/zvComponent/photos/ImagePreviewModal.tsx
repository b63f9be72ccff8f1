/*
 * Keeps a full-screen gallery behind its own open flag, which a parent switches through the `open`
 * and `close` of its ref; a tap on a picture, a press outside and a close request all end in the
 * same `close`.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { LightStatusBar } from '../LightStatusBar';
import type { DialogHandle } from '../overlays/Dialog';
import { ModalWindow } from '../overlays/ModalWindow';
import { GalleryFrame } from './GalleryFrame';

interface ImagePreviewModalProps {
  ref?: Ref<DialogHandle>;
  /** Addresses of the pictures. */
  selectImage?: string[];
  initindex?: number | null;
  isHiddenIndicator?: boolean;
  onClose?: () => void;
}

/** Shows pictures over the whole screen. A tap closes them. */
export function ImagePreviewModal(props: ImagePreviewModalProps) {
  const { ref, selectImage = [], initindex, isHiddenIndicator, onClose } = props;
  const [isOpen, setOpen] = useState(false);
  // Runs `onClose` for a close through the ref, too, and even when the window wasn't open.
  const close = () => {
    setOpen(false);
    onClose?.();
  };
  useImperativeHandle(ref, () => ({ open: () => setOpen(true), close }));
  return (
    <>
      {isOpen && <LightStatusBar />}
      <ModalWindow visible={isOpen} onRequestClose={close} onPressOutside={close}>
        <GalleryFrame
          images={selectImage}
          initialIndex={initindex}
          isHiddenIndicator={isHiddenIndicator}
          onPress={close}
        />
      </ModalWindow>
    </>
  );
}
