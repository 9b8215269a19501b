import type { ComponentType } from 'react';

import { BottomSheetMenu } from 'app/components/BottomSheetMenu/BottomSheetMenu';
import type { ImageEntry } from 'app/services/navigation/editorParams';
import { wrapScreen } from 'app/utils/wrapScreen';

import { useImagesManagement, type ImageSettings } from './useImagesManagement';

/** For a parent that keeps the list itself. */
interface OwnerProps {
  initialImages?: ImageEntry[];
  onImagesChange?: (images: ImageEntry[]) => void;
}

export interface InjectedProps {
  images: ImageEntry[];
  setImages: (images: ImageEntry[]) => void;
  /** Offers the camera and the library. */
  addImage: () => void;
  editImage: (index: number) => Promise<void>;
  /** Asks first. */
  removeImage: (index: number) => void;
  /** From the choice in the library until its photo is here. */
  isPicking: boolean;
}

/** Gives a screen a list of photos to fill. What its owner passes wins over the options. */
export function withImagesManagement<Props extends object>(
  Screen: ComponentType<Props & InjectedProps>,
  options: ImageSettings = {},
) {
  function WithImagesManagement(props: Props & ImageSettings & OwnerProps) {
    const settings = {
      cameraRouteName: props.cameraRouteName ?? options.cameraRouteName,
      mediaRouteName: props.mediaRouteName ?? options.mediaRouteName,
      maxImages: props.maxImages ?? options.maxImages,
    };
    const { addSheet, ...management } = useImagesManagement(
      settings,
      props.initialImages,
      props.onImagesChange,
    );
    function setImages(images: ImageEntry[]) {
      management.setImages(images);
      props.onImagesChange?.(images);
    }
    return (
      <>
        <Screen {...props} {...management} setImages={setImages} />
        <BottomSheetMenu {...addSheet} />
      </>
    );
  }
  return wrapScreen(WithImagesManagement, Screen);
}
