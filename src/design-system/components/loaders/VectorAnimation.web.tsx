import type { AnimationItem, LottiePlayer } from 'lottie-web';
import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { useTheme } from 'styled-components/native';
import type { VectorAnimationProps } from './VectorAnimation';

let player: LottiePlayer | undefined;

/** The player is larger than most screens, so it comes when the first animation asks for it. */
async function loadPlayer(): Promise<LottiePlayer> {
  player ??= (await import('lottie-web/build/player/lottie_light')).default;
  return player;
}

/** Plays an animation again and again; it fills its parent. */
export function VectorAnimation({ source, isStill = false, duration, standIn }: VectorAnimationProps) {
  const { colors } = useTheme();
  const box = useRef<HTMLDivElement>(null);
  const [isPlaying, setIsPlaying] = useState(player !== undefined);

  useEffect(() => {
    let isGone = false;
    let animation: AnimationItem | undefined;

    loadPlayer()
      .then(({ loadAnimation }) => {
        if (isGone || !box.current) return;
        animation = loadAnimation({
          container: box.current,
          renderer: 'svg',
          autoplay: !isStill,
          loop: !isStill,
          // The player writes into each part, so none may be shared, not even within one animation.
          animationData: JSON.parse(JSON.stringify(source)),
        });
        if (duration) animation.setSpeed((animation.getDuration() * 1000) / duration);
        setIsPlaying(true);
      })
      // Without a connection, or for a document that the player cannot read, what stands in stays.
      .catch(() => undefined);

    return () => {
      isGone = true;
      animation?.destroy();
    };
  }, [source, isStill, duration]);

  return (
    <>
      {!isPlaying &&
        (standIn ?? (
          <ActivityIndicator aria-hidden color={colors.Text.TextPrimary} style={StyleSheet.absoluteFill} />
        ))}
      <div
        ref={box}
        style={{ position: 'absolute', inset: 0, visibility: isPlaying ? 'visible' : 'hidden' }}
      />
    </>
  );
}
