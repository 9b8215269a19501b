import { useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, SectionList } from 'react-native';

import { HEADER_HEIGHT } from 'app/components/ItemHeader/PictureHeader';

/** Where the reader is on the page that all tabs share. */
export function useTabScroll() {
  const list = useRef<SectionList>(null);
  const place = useRef(0);
  const isCommentComing = useRef(false);

  /** A tab begins at its top; the picture stays away if it was. */
  function startTab() {
    isCommentComing.current = false;
    if (place.current > HEADER_HEIGHT)
      list.current?.getScrollResponder()?.scrollTo({ y: HEADER_HEIGHT, animated: false });
  }

  /** Who has written a comment sees it arrive below the others. */
  const awaitComment = () => {
    isCommentComing.current = true;
  };

  function onContentSizeChange() {
    if (!isCommentComing.current) return;
    isCommentComing.current = false;
    list.current?.getScrollResponder()?.scrollToEnd();
  }

  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    place.current = nativeEvent.contentOffset.y;
  }

  return { list, onContentSizeChange, onScroll, startTab, awaitComment };
}
