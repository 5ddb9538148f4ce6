import { ScrollView } from "react-native-gesture-handler";

/** A scroll view that also works inside sheets and other areas that can be dragged. */
export const GestureHandledScrollView = ScrollView;
