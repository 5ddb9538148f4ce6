import { useVideoPlayer, VideoView } from "expo-video";
import { useEffect } from "react";
import { StyleSheet } from "react-native";
import type { FilmProps } from "vornix/features/home/hero/hero";
import { useIsFocusedHook } from "vornix/widgets/hooks/use-is-focused-hook";

/** A muted, looping video. Pauses while another screen covers it. */
export function HeroFilm({ address, onShown }: FilmProps) {
  const isInFront = useIsFocusedHook();
  const player = useVideoPlayer(address, (created) => {
    created.loop = true;
    created.muted = true;
    created.audioMixingMode = "mixWithOthers";
  });
  useEffect(() => {
    if (isInFront) player.play();
    else player.pause();
  }, [isInFront, player]);
  return (
    <VideoView
      accessible={false}
      contentFit="cover"
      nativeControls={false}
      onFirstFrameRender={onShown}
      player={player}
      style={StyleSheet.absoluteFill}
      // On Android, the default surface view would cover the views above it.
      surfaceType="textureView"
    />
  );
}
