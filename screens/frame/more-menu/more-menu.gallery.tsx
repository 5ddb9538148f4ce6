import { FrameStage } from "../testing/frame-stage";
import { MoreMenu } from "./more-menu";

const navigation = {
  getState: () => undefined,
  getParent: () => undefined,
  navigate: () => {},
  canGoBack: () => true,
  goBack: () => {},
};

const Menu = ({
  isSignedIn,
  fromWineScreen,
}: {
  isSignedIn?: boolean;
  fromWineScreen?: boolean;
}) => (
  <FrameStage isSignedIn={isSignedIn}>
    <MoreMenu navigation={navigation} route={{ params: { fromWineScreen } }} />
  </FrameStage>
);

export const SignedOut = () => <Menu />;
export const SignedIn = () => <Menu isSignedIn />;
export const FromWineScreen = () => <Menu fromWineScreen />;
