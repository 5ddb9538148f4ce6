import { lazy } from "react";
import { useWindowDimensions } from "react-native";
import type { FilmProps } from "vornix/features/home/hero/hero";
import { HomeScreen } from "vornix/features/home/home-screen";
import { SilentErrorBoundary } from "vornix/widgets/layout/silent-error-boundary";
import { useTabBarHeight } from "../frame/tabs/tab-bar-frame";

const HeroFilm = lazy(async () => ({ default: (await import("./hero-film")).HeroFilm }));

const Film = (props: FilmProps) => (
  <SilentErrorBoundary>
    <HeroFilm {...props} />
  </SilentErrorBoundary>
);

export const Home = () => (
  <HomeScreen Film={Film} height={useWindowDimensions().height - useTabBarHeight()} />
);
