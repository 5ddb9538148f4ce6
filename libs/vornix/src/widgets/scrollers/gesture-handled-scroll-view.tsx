import { ScrollView } from "react-native-gesture-handler";

/** A scroll view that also scrolls inside of sheets and other areas that can be dragged. */
export const GestureHandledScrollView = ScrollView;
