import { lazy } from "react";
import { useWindowDimensions } from "react-native";
import { HomeScreen } from "vornix/features/home/home-screen";
import { useTabBarHeight } from "../frame/tabs/tab-bar-frame";

const Film = lazy(async () => ({ default: (await import("./hero-film")).HeroFilm }));

/** The first tab. */
export const Home = () => (
  <HomeScreen Film={Film} height={useWindowDimensions().height - useTabBarHeight()} />
);
