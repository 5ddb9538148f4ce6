import { Text, View } from "react-native";

export const App = () => (
  <View>
    <Text>Hello</Text>
  </View>
);
