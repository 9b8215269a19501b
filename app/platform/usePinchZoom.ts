import { useRef, useState } from 'react';
import type { GestureResponderEvent } from 'react-native';

/** From 0 (all of the picture) to 1; fingers that move twice as far apart add a quarter. */
export function usePinchZoom() {
  const [zoom, setZoom] = useState(0);
  const start = useRef<{ distance: number; zoom: number } | null>(null);

  const onTouchMove = ({ nativeEvent: { touches } }: GestureResponderEvent) => {
    const [a, b] = touches;
    if (!a || !b) return;
    const distance = Math.hypot(a.pageX - b.pageX, a.pageY - b.pageY);
    start.current ??= { distance, zoom };
    const change = (distance / start.current.distance - 1) / 4;
    setZoom(Math.min(1, Math.max(0, start.current.zoom + change)));
  };
  const onTouchEnd = () => {
    start.current = null;
  };
  return { zoom, onTouchMove, onTouchEnd };
}
