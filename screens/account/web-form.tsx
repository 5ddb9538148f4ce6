import { useState } from "react";
import { WebView } from "react-native-webview";
import { Box } from "vornix/ui/elements/box";
import { Center } from "vornix/ui/elements/center";
import { Spinner } from "vornix/ui/elements/spinner";
import { TryAgain } from "vornix/widgets/small/try-again";

/** Shows a web page inside the app. */
export function WebForm({ address }: { address: string }) {
  const [state, setState] = useState<"loading" | "shown" | "failed">("loading");
  if (state === "failed") {
    return (
      <TryAgain
        onTryAgain={() => setState("loading")}
        text="Please check your connection and try again."
        title="This page could not be loaded"
      />
    );
  }
  return (
    <Box bg="white" flex={1}>
      <WebView
        allowFileAccess={false}
        allowFileAccessFromFileURLs={false}
        allowUniversalAccessFromFileURLs={false}
        mixedContentMode="never"
        onError={() => setState("failed")}
        onLoad={() => setState("shown")}
        onLoadStart={() => setState("loading")}
        originWhitelist={["https://*"]}
        source={{ uri: address }}
      />
      {state === "loading" && (
        <Center bottom={0} left={0} pointerEvents="none" position="absolute" right={0} top={0}>
          <Spinner color="gray.400" size="lg" />
        </Center>
      )}
    </Box>
  );
}
