import type { AnimationItem } from 'lottie-web';
import { useEffect, useRef, useState } from 'react';

import { stillFrameOf } from '@resources/animations/searchAnimations';
import { useReducedMotion } from '@ui/theme/useReducedMotion';

import { AnimationStage } from './AnimationStage';
import type { LoadingAnimationProps } from './LoadingAnimation';

/** Bounds of the card within the animation. Cropping to it cuts rendering work by a third. */
const card = { x: 155, y: 553, size: 433 };
const picture = { width: 750, height: 1624 };

const cardStyle = {
  position: 'absolute',
  left: `${(card.x / picture.width) * 100}%`,
  top: `${(card.y / picture.height) * 100}%`,
  width: `${(card.size / picture.width) * 100}%`,
  height: `${(card.size / picture.height) * 100}%`,
} as const;

/** Half the usual refresh rate: looks just as smooth and halves the work. */
const rendersPerSecond = 30;

/** Browsers pause `requestAnimationFrame` in hidden tabs, so the loop pauses automatically. */
const playLoop = (player: AnimationItem, framesPerSecond: number) => {
  const frames = player.getDuration(true);
  let request = 0;
  let lastTick = -1;
  let begin: number | undefined;
  const renderFrame = (now: number) => {
    begin ??= now;
    const tick = Math.floor(((now - begin) / 1000) * rendersPerSecond);
    if (tick !== lastTick) {
      lastTick = tick;
      player.goToAndStop((tick * (framesPerSecond / rendersPerSecond)) % frames, true);
    }
    request = requestAnimationFrame(renderFrame);
  };
  request = requestAnimationFrame(renderFrame);
  return () => cancelAnimationFrame(request);
};

/**
 * Web version of LoadingAnimation.tsx. On web the native player's library would fetch its assets from a
 * public CDN. `AnimationStage` shows a spinner until the player and the animation have loaded.
 */
export const LoadingAnimation = ({ animation, testId }: LoadingAnimationProps) => {
  const isStill = useReducedMotion();
  const container = useRef<HTMLDivElement>(null);
  const [isReady, setIsReady] = useState(false);

  useEffect(() => {
    let cleanup = () => {};
    let isActive = true;
    const start = async () => {
      const [lottie, data] = await Promise.all([
        import('lottie-web/build/player/lottie_light'),
        animation.load(),
      ]);
      if (!isActive || !container.current) return;
      const player = lottie.default.loadAnimation({
        container: container.current,
        renderer: 'svg',
        autoplay: false,
        animationData: data,
        rendererSettings: { viewBoxSize: `${card.x} ${card.y} ${card.size} ${card.size}` },
      });
      if (isStill) player.goToAndStop(stillFrameOf(data), true);
      const stop = isStill ? undefined : playLoop(player, data.fr);
      cleanup = () => {
        stop?.();
        player.destroy();
      };
      setIsReady(true);
    };
    void start();
    return () => {
      isActive = false;
      cleanup();
    };
  }, [animation, isStill]);

  return (
    <AnimationStage caption={animation.caption} testId={testId} isReady={isReady}>
      <div ref={container} aria-hidden style={cardStyle} />
    </AnimationStage>
  );
};
