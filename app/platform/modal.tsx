import type { ComponentType } from 'react';
import { Modal as PlainModal, type ModalProps } from 'react-native';

/** A view above everything else. The phone's back button asks it to close. */
export const Modal: ComponentType<ModalProps> = PlainModal;
