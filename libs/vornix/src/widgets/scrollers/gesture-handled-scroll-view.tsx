import { ScrollView } from "react-native-gesture-handler";

/** A scroll view that also works inside sheets that can be dragged. */
export const GestureHandledScrollView = ScrollView;
