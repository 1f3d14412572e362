import { useEffect, useEffectEvent } from 'react';
import type { UseWheelZoom } from './WheelZoom';

const SPEED = 0.003;
/** A browser reports the pinch of a trackpad as a wheel too, in smaller steps. */
const PINCH_SPEED = 0.01;

export const useWheelZoom: UseWheelZoom = (page, zoomNow) => {
  const zoom = useEffectEvent((event: WheelEvent) => {
    // The window itself would zoom or scroll, or the browser go back.
    event.preventDefault();
    const speed = event.ctrlKey ? PINCH_SPEED : SPEED;
    zoomNow(Math.exp(-event.deltaY * speed), { x: event.clientX, y: event.clientY });
  });

  useEffect(() => {
    const element = page.current as unknown as HTMLElement | null;
    const handleWheel = (event: WheelEvent) => zoom(event);
    element?.addEventListener('wheel', handleWheel, { passive: false });
    return () => element?.removeEventListener('wheel', handleWheel);
  }, [page]);
};
