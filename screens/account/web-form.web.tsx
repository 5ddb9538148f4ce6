/** The browser's own frame stands in for the phone's web view. */
export const WebForm = ({ address }: { address: string }) => (
  <iframe src={address} style={{ border: 0, flex: 1 }} title="Web page" />
);
