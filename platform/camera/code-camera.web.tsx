import { useEffect, useRef, useState } from "react";
import { Pressable, StyleSheet, Text, TextInput, View } from "react-native";
import type { CodeCameraProps } from "./code-camera-props";

const label = "What the code says";
const hint = "This preview has no camera: type or paste the text of a code.";

/** The preview's camera: a text field takes the place of scanning a code. */
export function CodeCamera({ onReady, onScan }: CodeCameraProps) {
  const [text, setText] = useState("");
  const whenReady = useRef(onReady);
  useEffect(() => whenReady.current(["4:3", "16:9", "1:1"]), []);
  return (
    <View style={styles.picture}>
      <View style={styles.card}>
        <Text style={styles.hint}>{hint}</Text>
        <View style={styles.row}>
          <TextInput
            accessibilityLabel={label}
            onChangeText={setText}
            onSubmitEditing={() => onScan(text)}
            placeholder={label}
            placeholderTextColor="#8A9099"
            style={styles.field}
            value={text}
          />
          <Pressable onPress={() => onScan(text)} role="button" style={styles.button}>
            <Text style={styles.buttonText}>Scan</Text>
          </Pressable>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  picture: {
    ...StyleSheet.absoluteFill,
    backgroundColor: "#2B2F36",
    justifyContent: "flex-end",
    padding: 16,
  },
  card: { backgroundColor: "#FFFFFF", borderRadius: 10, gap: 8, padding: 12 },
  hint: { color: "#4A4F57", fontSize: 12 },
  row: { flexDirection: "row", gap: 8 },
  field: {
    borderColor: "#B8BDC4",
    borderRadius: 6,
    borderWidth: 1,
    flex: 1,
    fontSize: 16,
    minWidth: 0,
    padding: 10,
  },
  button: {
    backgroundColor: "#2B2F36",
    borderRadius: 6,
    justifyContent: "center",
    paddingHorizontal: 16,
  },
  buttonText: { color: "#FFFFFF", fontWeight: "600" },
});
