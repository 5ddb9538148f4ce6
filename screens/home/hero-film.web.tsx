import type { FilmProps } from "vornix/features/home/hero/hero";

const fill = { height: "100%", objectFit: "cover", position: "absolute", width: "100%" } as const;

/** The film in the preview. */
export const HeroFilm = ({ address, onShown }: FilmProps) => (
  <video
    aria-hidden
    autoPlay
    loop
    muted
    onLoadedData={onShown}
    playsInline
    src={address}
    style={fill}
  />
);
