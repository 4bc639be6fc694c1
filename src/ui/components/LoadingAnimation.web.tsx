import type { AnimationItem } from 'lottie-web';
import { useEffect, useRef, useState } from 'react';

import { stillFrameOf } from '@resources/animations/searchAnimations';
import { useReducedMotion } from '@ui/theme/useReducedMotion';

import { AnimationStage } from './AnimationStage';
import type { LoadingAnimationProps } from './LoadingAnimation';

/** The card within the picture. Drawing nothing around it saves a third of the work. */
const card = { x: 155, y: 553, size: 433 };
const picture = { width: 750, height: 1624 };

const place = {
  position: 'absolute',
  left: `${(card.x / picture.width) * 100}%`,
  top: `${(card.y / picture.height) * 100}%`,
  width: `${(card.size / picture.width) * 100}%`,
  height: `${(card.size / picture.height) * 100}%`,
} as const;

/** Half of the screen's usual rate: as smooth to the eye, for half of the work. */
const drawingsPerSecond = 30;

/** The browser draws no frames for a page that nobody sees, so this rests by itself. */
const playEndlessly = (player: AnimationItem, framesPerSecond: number) => {
  const frames = player.getDuration(true);
  let request = 0;
  let drawn = -1;
  let begin: number | undefined;
  const draw = (now: number) => {
    begin ??= now;
    const drawing = Math.floor(((now - begin) / 1000) * drawingsPerSecond);
    if (drawing !== drawn) {
      drawn = drawing;
      player.goToAndStop((drawing * (framesPerSecond / drawingsPerSecond)) % frames, true);
    }
    request = requestAnimationFrame(draw);
  };
  request = requestAnimationFrame(draw);
  return () => cancelAnimationFrame(request);
};

/**
 * See LoadingAnimation.tsx. The phones' player would fetch its parts from public servers here. While a part is
 * missing, the stage shows its spinner.
 */
export const LoadingAnimation = ({ animation, testId }: LoadingAnimationProps) => {
  const isStill = useReducedMotion();
  const container = useRef<HTMLDivElement>(null);
  const [isReady, setIsReady] = useState(false);

  useEffect(() => {
    let leave = () => {};
    let isWanted = true;
    const start = async () => {
      const [lottie, film] = await Promise.all([
        import('lottie-web/build/player/lottie_light'),
        animation.load(),
      ]);
      if (!isWanted || !container.current) return;
      const player = lottie.default.loadAnimation({
        container: container.current,
        renderer: 'svg',
        autoplay: false,
        animationData: film,
        rendererSettings: { viewBoxSize: `${card.x} ${card.y} ${card.size} ${card.size}` },
      });
      if (isStill) player.goToAndStop(stillFrameOf(film), true);
      const rest = isStill ? undefined : playEndlessly(player, film.fr);
      leave = () => {
        rest?.();
        player.destroy();
      };
      setIsReady(true);
    };
    void start();
    return () => {
      isWanted = false;
      leave();
    };
  }, [animation, isStill]);

  return (
    <AnimationStage caption={animation.caption} testId={testId} isReady={isReady}>
      <div ref={container} aria-hidden style={place} />
    </AnimationStage>
  );
};
